import { getDateTime } from './getDateTime';

test.each([
  [0, '2026-07-01T23:05:09+00:00'],
  [-60, '2026-07-02T00:05:09+01:00'],
  [210, '2026-07-01T19:35:09-03:30'],
])('formats the time %i minutes behind UTC as %s', (minutes, text) => {
  const now = new Date('2026-07-01T23:05:09.876Z');
  now.getTimezoneOffset = () => minutes;
  expect(getDateTime(now)).toBe(text);
});
