import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { readDay } from 'helpers/format';

/** Returns undefined if the day is missing or invalid. */
export function readCalendarDay(text?: string | null) {
  const day = readDay(text);
  return isValid(day) ? day : undefined;
}

export function countDaysUntil(text?: string | null, now = new Date()) {
  const day = readCalendarDay(text);
  return day && differenceInCalendarDays(day, now);
}
