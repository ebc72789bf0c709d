import { existsSync, statSync } from 'node:fs';
import { pictures, servePicture } from '.';

const { path, file } = pictures.stadiumFilm;
const { size } = statSync(`stand-in/pictures/files/${file}`);

const ask = (address: string, range = '') =>
  servePicture(new Request(`http://stand-in.test${address}`, { headers: { range } }));

test('every picture in the library has a file', () => {
  const missing = Object.values(pictures).filter(
    ({ file }) => !existsSync(`stand-in/pictures/files/${file}`),
  );
  expect(missing).toEqual([]);
});

test.each([
  ['', 200, size],
  ['bytes=0-1', 206, 2],
  ['bytes=100-', 206, size - 100],
  ['bytes=-10', 206, 10],
  [`bytes=${size}-`, 416, 0],
])('the range "%s" of a film has the status %i and %i bytes', async (range, status, length) => {
  const response = await ask(path, range);
  expect([response.status, (await response.arrayBuffer()).byteLength]).toEqual([status, length]);
});

test('does not serve files outside the library', async () => {
  expect((await ask('/stand-in/pictures/..%2Findex.ts')).status).toBe(404);
});
