import { parseISO } from 'date-fns/parseISO';

/**
 * Reads a UTC time as if it were local time: "12:00Z" becomes 12:00 on the phone's clock. Returns
 * an invalid date for an empty string.
 */
export function toWallClock(text = '') {
  const parsed = parseISO(text);
  return new Date(parsed.getTime() + parsed.getTimezoneOffset() * 60_000);
}

/** False if the time is missing or invalid. */
export const hasPassed = (text?: string | null) => parseISO(text ?? '').getTime() <= Date.now();
