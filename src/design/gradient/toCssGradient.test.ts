import { leftToRight } from 'design/theme/gradients';
import { toCssGradient } from './toCssGradient';

const colors = ['#000', 'rgba(1, 2, 3, 0.5)'] as const;

test.each([
  ['down by default', {}, Math.PI, '#000, rgba(1, 2, 3, 0.5)'],
  ['from left to right', leftToRight, Math.PI / 2, '#000, rgba(1, 2, 3, 0.5)'],
  ['down with colour stops', { locations: [0, 0.5] }, Math.PI, '#000 0%, rgba(1, 2, 3, 0.5) 50%'],
] as const)('converts a gradient that runs %s', (_, options, angle, stops) => {
  expect(toCssGradient({ colors, ...options })).toBe(`linear-gradient(${angle}rad, ${stops})`);
});
