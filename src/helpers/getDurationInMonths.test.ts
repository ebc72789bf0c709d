import { getDurationInMonths } from './getDurationInMonths';

test.each([
  ['P24M', 24],
  ['P1Y6M', 18],
  ['P1M45D', 2],
  ['PT24M', 0],
  ['P24M and more', 0],
  ['24', 0],
  ['P', 0],
  [undefined, 0],
])('%s lasts %i months', (duration, months) => {
  expect(getDurationInMonths(duration)).toBe(months);
});
