import { format } from 'date-fns/format';

/** Formats the date in the device's time zone. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy'): string =>
  format(new Date(date), pattern);

/**
 * Formats a day, such as the end of a contract. The gateway sends its midnight in UTC, which is still
 * the evening before for customers who travel in America.
 */
export function formatDay(date: string, pattern?: string): string {
  const midnight = new Date(date);
  const minutesBehind = Math.max(midnight.getTimezoneOffset(), 0);
  return formatDate(midnight.getTime() + minutesBehind * 60_000, pattern);
}

/** Returns only the currency sign. Customers who do not pay in pounds pay in euros. */
export const formatCurrency = (code?: string | null): string => (code === 'GBP' ? '£' : '€');
