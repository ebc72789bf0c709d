import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/**
 * Parses "2026-03-30" as that day in the phone's time zone. `new Date` would parse it as midnight
 * UTC, which might be a different day in that time zone.
 */
export function readCalendarDay(text?: string | null) {
  const day = parseISO(text ?? '');
  return isValid(day) ? day : undefined;
}

export function countDaysUntil(text?: string | null, now = new Date()) {
  const day = readCalendarDay(text);
  return day && differenceInCalendarDays(day, now);
}
