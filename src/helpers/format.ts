import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { subDays } from 'date-fns/subDays';

/** Formats the date in the device's time zone. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy'): string =>
  format(new Date(date), pattern);

/**
 * True if the UK and Ireland have summer time on the evening of this day. The clocks change on the
 * last Sunday of March and of October, which is the 25th or later.
 */
function isSummerTime(day: Date) {
  const year = day.getFullYear();
  const sunday = subDays(day, day.getDay());
  return sunday >= new Date(year, 2, 25) && sunday < new Date(year, 9, 25);
}

/**
 * Returns the day that the gateway means, as midnight in the device's time zone. The gateway sends a
 * day as a date, or as a time such as its first or last second.
 */
export function readDay(sent?: string | null): Date {
  const text = sent ?? '';
  const day = parseISO(text.slice(0, 10));
  // In summer, the next day begins at 23:00 in UTC. But 23:59 means the end of a day in UTC.
  const isLate = /T23:(?!59).*(Z|\+00:?00)$/.test(text);
  return isLate && isSummerTime(day) ? addDays(day, 1) : day;
}

/** Returns undefined if the gateway has sent no day, or an invalid one. */
export function formatDay(sent?: string | null, pattern?: string): string | undefined {
  const day = readDay(sent);
  return isValid(day) ? formatDate(day, pattern) : undefined;
}

/** Returns only the currency sign. Customers who do not pay in pounds pay in euros. */
export const formatCurrency = (code?: string | null): string => (code === 'GBP' ? '£' : '€');
