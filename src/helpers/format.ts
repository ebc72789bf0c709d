import { format } from 'date-fns/format';

/** Formats the date in the device's time zone. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy'): string =>
  format(new Date(date), pattern);

/**
 * Returns a time on the given day in the device's time zone. The gateway sends days, such as the end
 * of a contract, as midnight in UTC. In America, that is still the evening before.
 */
export function readDay(day: Date | string): Date {
  const midnight = new Date(day);
  // In time zones ahead of UTC, it is a later hour of the same day.
  const minutesBehind = Math.max(midnight.getTimezoneOffset(), 0);
  return new Date(midnight.getTime() + minutesBehind * 60_000);
}

export const formatDay = (day: Date | string, pattern?: string): string =>
  formatDate(readDay(day), pattern);

/** Returns only the currency sign. Customers who do not pay in pounds pay in euros. */
export const formatCurrency = (code?: string | null): string => (code === 'GBP' ? '£' : '€');
