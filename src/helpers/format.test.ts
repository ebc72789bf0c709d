import { formatCurrency, formatDate, formatDay } from './format';

test('formats a date as day, month and year by default', () => {
  const date = new Date(2027, 0, 5, 18, 30);
  expect(formatDate(date)).toBe('05 Jan 2027');
  expect(formatDate(date.getTime(), 'd MMMM, h:mm a')).toBe('5 January, 6:30 PM');
});

test.each([
  ['2026-09-01', '01 Sep 2026'],
  ['2026-09-01T00:00:00', '01 Sep 2026'],
  ['2026-09-01T00:00:00Z', '01 Sep 2026'],
  ['2026-09-01T23:59:59Z', '01 Sep 2026'],
  ['2026-08-31T23:00:00Z', '01 Sep 2026'],
  ['2026-08-31T23:00:00+00:00', '01 Sep 2026'],
  ['2026-08-31T23:15:00Z', '01 Sep 2026'],
  ['2026-03-28T23:00:00Z', '28 Mar 2026'],
  ['2026-03-29T23:00:00Z', '30 Mar 2026'],
  ['2026-10-24T23:00:00Z', '25 Oct 2026'],
  ['2026-10-25T23:00:00Z', '25 Oct 2026'],
  ['2026-12-01T00:00:00Z', '01 Dec 2026'],
  ['2026-12-31T23:59:59Z', '31 Dec 2026'],
])('wherever the phone is, %s is on %s', (sent, day) => {
  expect(formatDay(sent)).toBe(day);
});

test.each([
  ['GBP', '£'],
  ['EUR', '€'],
  [undefined, '€'],
])('the symbol for %s is %s', (code, sign) => {
  expect(formatCurrency(code)).toBe(sign);
});
