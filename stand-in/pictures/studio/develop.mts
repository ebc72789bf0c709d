/**
 * Converts the drawings in `sheets/` to image and video files, and lists them in `library.json`.
 * Videos are only rendered if their file does not exist yet. This requires `ffmpeg`.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readdirSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { encode } from 'blurhash';
import { findBrowser } from '../../../scripts/findBrowser.mjs';
import { frame } from './pen';
import type { Described, Sheet } from './stage';

type Size = [width: number, height: number];

const folder = 'stand-in/pictures';
const formats = {
  wide: { view: [1200, 800], print: [1080, 720], film: [900, 600] },
  // As wide as the app's column on a laptop, at the height that the app gives a film.
  banner: { view: [1680, 700], print: [1080, 450], film: [1200, 500] },
  tall: { view: [810, 1440], print: [720, 1280], film: [576, 1024] },
  square: { view: [800, 800], print: [800, 800], film: [720, 720] },
} satisfies Record<string, Record<string, Size>>;

const FRAMES = 5 * 25;
const reading = '-y -loglevel error -f image2pipe -framerate 25 -c:v png -i -';
const writing =
  '-c:v libx264 -preset veryslow -tune animation -crf 28 -vf scale=out_color_matrix=bt709,format=yuv420p -colorspace bt709 -color_primaries bt709 -color_trc bt709 -movflags +faststart';

const browser = await chromium.launch({ executablePath: await findBrowser() });
const page = await browser.newPage();
await page.setContent('<img><canvas></canvas>');

const hangUp = (svg: string, [width, height]: Size) =>
  page.evaluate(
    async ({ svg, width, height }) => {
      const image = document.images[0] as HTMLImageElement;
      Object.assign(document.querySelector('canvas') ?? {}, { width, height });
      image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
      await image.decode();
    },
    { svg, width, height },
  );

async function print(svg: string, size: Size) {
  await hangUp(svg, size);
  return page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    const image = document.images[0] as HTMLImageElement;
    pen.drawImage(image, 0, 0, canvas.width, canvas.height);
    const webp = canvas.toDataURL('image/webp', 0.82).split(',')[1] ?? '';
    pen.drawImage(canvas, 0, 0, 32, 32);
    return { webp, thumbnail: [...pen.getImageData(0, 0, 32, 32).data] };
  });
}

/** Zooms in and out slowly, so that the film can loop without a jump. */
async function shoot(svg: string, size: Size, path: string) {
  await hangUp(svg, size);
  const editor = spawn('ffmpeg', [...`${reading} ${writing}`.split(' '), path], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const edited = once(editor, 'close');
  for (let frame = 0; frame < FRAMES; frame++) {
    const closeness = (1 - Math.cos((2 * Math.PI * frame) / FRAMES)) / 2;
    const shot = await page.locator('canvas').evaluate((canvas: HTMLCanvasElement, margin) => {
      const { width, height } = canvas;
      canvas
        .getContext('2d')
        ?.drawImage(
          document.images[0] as HTMLImageElement,
          -width * margin,
          -height * margin,
          width * (1 + 2 * margin),
          height * (1 + 2 * margin),
        );
      return canvas.toDataURL().split(',')[1] ?? '';
    }, closeness * 0.07);
    editor.stdin.write(shot, 'base64');
  }
  editor.stdin.end();
  const [failed] = await edited;
  if (failed) throw new Error(`ffmpeg could not write ${path}`);
}

const library = new Map<string, object>();

function list(name: string, entry: object) {
  if (library.has(name)) throw new Error(`Two pictures are called ${name}`);
  library.set(name, entry);
}

async function addScene(name: string, [alt, drawing]: Described, format: keyof typeof formats) {
  const { view, print: size } = formats[format];
  const { webp, thumbnail } = await print(frame(view, drawing), size);
  const file = `${name}.webp`;
  writeFileSync(`${folder}/files/${file}`, webp, 'base64');
  const blurHash = encode(Uint8ClampedArray.from(thumbnail), 32, 32, 4, 3);
  list(name, { file, alt, width: size[0], height: size[1], blurHash });
}

async function addFilm(name: string, [alt, drawing]: Described, format: keyof typeof formats) {
  const { view, film: size } = formats[format];
  const file = `${name}.mp4`;
  const path = `${folder}/files/${file}`;
  if (!existsSync(path)) await shoot(frame(view, drawing), size, path);
  list(name, { file, alt, width: size[0], height: size[1] });
}

function addFigure(name: string, [alt, drawing]: Described, size: Size) {
  const file = `${name}.svg`;
  writeFileSync(`${folder}/files/${file}`, frame(size, drawing));
  list(name, { file, alt, width: size[0], height: size[1] });
}

for (const file of readdirSync(`${folder}/studio/sheets`)) {
  const sheet: Sheet = await import(`./sheets/${file}`);
  for (const [name, scene] of Object.entries(sheet.scenes ?? {})) {
    await addScene(name, scene, 'wide');
    if (sheet.upright?.includes(name)) await addScene(`${name}Tall`, scene, 'tall');
    const format = sheet.filmed?.[name];
    if (format) await addFilm(`${name}Film`, scene, format);
    if (format === 'banner') await addScene(`${name}Banner`, scene, format);
  }
  for (const [name, spot] of Object.entries(sheet.spots ?? {})) addFigure(name, spot, [240, 240]);
  for (const [name, [alt, drawing, size]] of Object.entries(sheet.figures ?? {})) {
    addFigure(name, [alt, drawing], size);
  }
}

const rows = [...library].map(([name, entry]) => `  "${name}": ${JSON.stringify(entry)}`).sort();
writeFileSync(`${folder}/library.json`, `{\n${rows.join(',\n')}\n}\n`);
await browser.close();
