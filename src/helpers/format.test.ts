import { formatCurrency, formatDate } from './format';

test('formats a date as day, month and year by default', () => {
  const date = new Date(2027, 0, 5, 18, 30);
  expect(formatDate(date)).toBe('05 Jan 2027');
  expect(formatDate(date.getTime(), 'd MMMM, h:mm a')).toBe('5 January, 6:30 PM');
});

test.each([
  ['GBP', '£'],
  ['EUR', '€'],
  [undefined, '€'],
])('the symbol for %s is %s', (code, sign) => {
  expect(formatCurrency(code)).toBe(sign);
});
