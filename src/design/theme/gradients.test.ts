import { isOrvoGradient } from './gradients';

test.each([
  ['none', true],
  ['tvPrimaryGradient', true],
  ['products.tv', false],
  ['orvo', false],
  ['constructor', false],
  [undefined, false],
])('content can use the gradient %s: %s', (name, isKnown) => {
  expect(isOrvoGradient(name)).toBe(isKnown);
});
