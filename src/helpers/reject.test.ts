import { reject } from './reject';

const [a, b, c] = [
  { id: 'a', isShown: true },
  { id: 'b', isShown: false },
  { id: 'c', isShown: false },
];
const list = [a, b, c];

test.each<[string, Parameters<typeof reject<typeof a>>[1], typeof list]>([
  ['items that pass a test', ({ id }) => id > 'a', [a]],
  ['the items of another list', [a, b], [c]],
  ['items with one of these values', { id: 'b', isShown: true }, [c]],
  ['items whose flag is set', 'isShown', [b, c]],
])('leaves out %s', (_, condition, kept) => {
  expect(reject(list, condition)).toEqual(kept);
});
