import { readFile } from 'node:fs/promises';
import { extname } from 'node:path';
import { json } from '../http';
import library from './library.json';

/**
 * The end of a name shows the kind of picture. "Spot" and "Avatar" pictures are round. An "Icon" is
 * a line drawing that a tile can fill with its gradient. A "Film" is a video. Scenes are wide,
 * unless their name ends in "Tall".
 */
export type PictureName = keyof typeof library;

type Entry = { file: string; alt: string; width: number; height: number; blurHash?: string };
export type Picture = Entry & { path: string; contentType: string };

const contentTypes: Record<string, string> = {
  '.mp4': 'video/mp4',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
};

const describe = (entry: Entry): Picture => ({
  ...entry,
  path: `/stand-in/pictures/${entry.file}`,
  contentType: contentTypes[extname(entry.file)] ?? '',
});

/** The operator's picture library. The sources are in `studio/`. */
export const pictures = Object.fromEntries(
  Object.entries(library).map(([name, entry]) => [name, describe(entry)]),
) as Record<PictureName, Picture>;

/** Phones only play films from servers that support range requests. */
function readRange(header: string | null, size: number) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return;
  if (!from) return { first: Math.max(size - Number(to), 0), last: size - 1 };
  return { first: Number(from), last: to ? Math.min(Number(to), size - 1) : size - 1 };
}

export async function servePicture(request: Request): Promise<Response> {
  const { pathname } = new URL(request.url);
  const picture = Object.values(pictures).find(({ path }) => path === pathname);
  if (!picture) return json({ message: `No picture at ${pathname}` }, 404);

  const whole = await readFile(`stand-in/pictures/files/${picture.file}`);
  const range = readRange(request.headers.get('range'), whole.length);
  if (range && range.first > range.last) {
    return new Response(null, {
      status: 416,
      headers: { 'content-range': `bytes */${whole.length}` },
    });
  }
  const body = range ? whole.subarray(range.first, range.last + 1) : whole;
  return new Response(new Uint8Array(body), {
    status: range ? 206 : 200,
    headers: {
      'content-type': picture.contentType,
      'content-length': String(body.length),
      'accept-ranges': 'bytes',
      'access-control-allow-origin': '*',
      'cache-control': 'public, max-age=3600',
      ...(range && { 'content-range': `bytes ${range.first}-${range.last}/${whole.length}` }),
    },
  });
}
