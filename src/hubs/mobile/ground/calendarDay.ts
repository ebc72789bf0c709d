import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** "2026-03-30" is that day wherever the phone is; `new Date` would read it as midnight UTC. */
export function readCalendarDay(text?: string | null) {
  const day = parseISO(text ?? '');
  return isValid(day) ? day : undefined;
}

export function countDaysUntil(text?: string | null, now = new Date()) {
  const day = readCalendarDay(text);
  return day && differenceInCalendarDays(day, now);
}
