/** Converts text to outlines, because an SVG file cannot rely on installed fonts. */
import { readFileSync } from 'node:fs';
import { at, shape } from './pen';

type Point = { x: number; y: number; isOnCurve: boolean };

/** Parses a TrueType file, but only what is needed for letters, digits and punctuation. */
function openFont(weight: string) {
  const file = readFileSync(`packages/assets/fonts/OrvoText-${weight}.ttf`);
  const word = (place: number) => file.readUInt16BE(place);
  const table = (tag: string) => file.readUInt32BE(file.indexOf(tag, 12) + 8);

  function findGlyph(code: number) {
    const maps = Array.from(
      { length: word(table('cmap') + 2) },
      (_, i) => table('cmap') + file.readUInt32BE(table('cmap') + 8 + i * 8),
    );
    const map = maps.find((place) => word(place) === 4) ?? 0;
    const row = word(map + 6);
    let end = map + 14;
    while (word(end) < code) end += 2;
    const [start, delta, offset] = [end + row + 2, end + 2 * row + 2, end + 3 * row + 2];
    const base = word(offset) ? word(offset + word(offset) + 2 * (code - word(start))) : code;
    return (base + word(delta)) & 0xffff;
  }

  const locate = (glyph: number) =>
    table('glyf') +
    (word(table('head') + 50)
      ? file.readUInt32BE(table('loca') + glyph * 4)
      : word(table('loca') + glyph * 2) * 2);

  /**
   * Reads a glyph that is composed of other glyphs, each with an offset. For example, an "i"
   * consists of a stem and a dot.
   */
  function assemble(place: number): Point[][] {
    const flags = word(place);
    const size = flags & 1 ? 2 : 1;
    const [right, up] = [file.readIntBE(place + 4, size), file.readIntBE(place + 4 + size, size)];
    const part = readContours(word(place + 2)).map((points) =>
      points.map((point) => ({ ...point, x: point.x + right, y: point.y - up })),
    );
    return flags & 32 ? [...part, ...assemble(place + 4 + 2 * size)] : part;
  }

  function readContours(glyph: number): Point[][] {
    let place = locate(glyph);
    if (place === locate(glyph + 1)) return [];
    const count = file.readInt16BE(place);
    if (count < 0) return assemble(place + 10);
    const ends = Array.from({ length: count }, (_, i) => word(place + 10 + i * 2) + 1);
    place += 10 + count * 2;
    place += 2 + word(place);

    const flags: number[] = [];
    while (flags.length < Math.max(...ends)) {
      const flag = file.readUInt8(place++);
      flags.push(...Array(flag & 8 ? file.readUInt8(place++) + 1 : 1).fill(flag));
    }
    function readAxis(isShort: number, isSameOrPositive: number) {
      let value = 0;
      return flags.map((flag) => {
        if (flag & isShort) value += file.readUInt8(place++) * (flag & isSameOrPositive ? 1 : -1);
        else if (!(flag & isSameOrPositive)) {
          value += file.readInt16BE(place);
          place += 2;
        }
        return value;
      });
    }
    const [xs, ys] = [readAxis(2, 16), readAxis(4, 32)];
    const points = flags.map((flag, i) => ({
      x: xs[i] ?? 0,
      y: -(ys[i] ?? 0),
      isOnCurve: !!(flag & 1),
    }));
    return ends.map((end, i) => points.slice(ends[i - 1] ?? 0, end));
  }

  return {
    em: word(table('head') + 18),
    read(letter: string) {
      const glyph = findGlyph(letter.charCodeAt(0));
      const advance = word(table('hmtx') + Math.min(glyph, word(table('hhea') + 34) - 1) * 4);
      return { contours: readContours(glyph), advance };
    },
  };
}

/**
 * Converts a contour to an SVG path. Between two consecutive control points, TrueType implies a
 * point on the curve half-way.
 */
function trace(points: Point[], left: number) {
  const spell = ({ x, y }: Omit<Point, 'isOnCurve'>) => `${x + left} ${y}`;
  function after(point: Point, index: number) {
    const next = points[(index + 1) % points.length] ?? point;
    if (point.isOnCurve) return point;
    return next.isOnCurve ? next : { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 };
  }
  const stops = points.map((point, index) => spell(after(point, index)));
  const strokes = points.map((point, index) =>
    point.isOnCurve ? `L${stops[index]}` : `Q${spell(point)} ${stops[index]}`,
  );
  return `M${stops.at(-1)}${strokes.join('')}Z`;
}

const fonts = { regular: openFont('Regular'), bold: openFont('Bold') };

/** Returns the outlines of a line of text that starts at (0, 0) on its baseline, and its width. */
export function letter(
  text: string,
  size: number,
  fill: string,
  weight: keyof typeof fonts = 'bold',
) {
  const { em, read } = fonts[weight];
  let left = 0;
  let path = '';
  for (const { contours, advance } of Array.from(text, read)) {
    path += contours.map((points) => trace(points, left)).join('');
    left += advance;
  }
  return { drawing: at(0, 0, size / em, shape(path, fill)), width: (left * size) / em };
}

/** Returns a line of text centred on (0, 0), like every other drawing. */
export function words(...text: Parameters<typeof letter>) {
  const { drawing, width } = letter(...text);
  return at(-width / 2, text[1] * 0.36, 1, drawing);
}
