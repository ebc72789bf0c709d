import { calculateRelativeDuration, getFraction } from './calculateRelativeDuration';

test.each([
  ['nothing done', 0, 10, 0, 225],
  ['half done', 1, 2, 0.5, 562.5],
  ['more than all done', 15, 10, 1, 900],
  ['less than nothing done', -3, 10, 0, 225],
  ['nothing of nothing', 0, 0, 0, 225],
  ['something of nothing', 5, 0, 1, 900],
])('%s', (_, progress, total, fraction, duration) => {
  expect(getFraction(progress, total)).toBe(fraction);
  expect(calculateRelativeDuration(progress, total, 900)).toBe(duration);
});
