import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** Formats the date in the device's time zone. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy'): string =>
  format(new Date(date), pattern);

/**
 * Returns the day that the gateway means, as midnight in the device's time zone. The gateway sends a
 * day as a date, or as a time such as its first or last second.
 */
export function readDay(sent?: string | null): Date {
  const text = sent ?? '';
  const day = parseISO(text.slice(0, 10));
  // Midnight in the UK and Ireland is 23:00 in UTC in summer, on the day before.
  return /T23:00.*Z$/.test(text) ? addDays(day, 1) : day;
}

/** Returns undefined if the gateway has sent no day, or an invalid one. */
export function formatDay(sent?: string | null, pattern?: string): string | undefined {
  const day = readDay(sent);
  return isValid(day) ? formatDate(day, pattern) : undefined;
}

/** Returns only the currency sign. Customers who do not pay in pounds pay in euros. */
export const formatCurrency = (code?: string | null): string => (code === 'GBP' ? '£' : '€');
