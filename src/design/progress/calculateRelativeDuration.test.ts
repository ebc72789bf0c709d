import { calculateRelativeDuration, getFraction } from './calculateRelativeDuration';

test.each([
  ['no progress', 0, 10, 0, 225],
  ['half of the total', 1, 2, 0.5, 562.5],
  ['more progress than the total', 15, 10, 1, 900],
  ['negative progress', -3, 10, 0, 225],
  ['no progress towards a total of 0', 0, 0, 0, 225],
  ['progress towards a total of 0', 5, 0, 1, 900],
])('returns the fraction and duration for %s', (_, progress, total, fraction, duration) => {
  expect(getFraction(progress, total)).toBe(fraction);
  expect(calculateRelativeDuration(progress, total, 900)).toBe(duration);
});
