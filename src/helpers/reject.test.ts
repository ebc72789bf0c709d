import { reject } from './reject';

const [a, b, c] = [
  { id: 'a', isShown: true },
  { id: 'b', isShown: false },
  { id: 'c', isShown: false },
];
const list = [a, b, c];

test.each<[string, Parameters<typeof reject<typeof a>>[1], typeof list]>([
  ['those that pass a test', ({ id }) => id > 'a', [a]],
  ['those of another list', [a, b], [c]],
  ['those with one of these values', { id: 'b', isShown: true }, [c]],
  ['those without a flag that is false', 'isShown', [b, c]],
])('leaves out %s', (_, condition, kept) => {
  expect(reject(list, condition)).toEqual(kept);
});
