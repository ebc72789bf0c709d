import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

/** Formats the date in the device's time zone. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy'): string =>
  format(new Date(date), pattern);

/** Returns the day on which the clocks change, if the month is March or October. */
function getLastSunday(year: number, month: number) {
  const day = new Date(Date.UTC(year, month + 1, 0));
  day.setUTCDate(day.getUTCDate() - day.getUTCDay());
  return day;
}

/**
 * Returns the day that it is in the UK and Ireland at the given time, as midnight in the device's
 * time zone. The gateway sends days, such as the end of a contract, as times. In America, midnight in
 * the UK is still the evening before.
 */
export function readDay(sent?: string | null): Date {
  const time = new Date(sent ?? Number.NaN);
  const year = time.getUTCFullYear();
  const isSummerTime = time >= getLastSunday(year, 2) && time < getLastSunday(year, 9);
  if (isSummerTime) time.setUTCHours(time.getUTCHours() + 1);
  return new Date(time.getUTCFullYear(), time.getUTCMonth(), time.getUTCDate());
}

/** Returns undefined if the gateway has sent no day, or an invalid one. */
export function formatDay(sent?: string | null, pattern?: string): string | undefined {
  const day = readDay(sent);
  return isValid(day) ? formatDate(day, pattern) : undefined;
}

/** Returns only the currency sign. Customers who do not pay in pounds pay in euros. */
export const formatCurrency = (code?: string | null): string => (code === 'GBP' ? '£' : '€');
