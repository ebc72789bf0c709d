import { parseISO } from 'date-fns/parseISO';

/** Reads a time that is marked as UTC as the same time on our own clock. Invalid without a text. */
export function toWallClock(text = '') {
  const parsed = parseISO(text);
  return new Date(parsed.getTime() + parsed.getTimezoneOffset() * 60_000);
}
