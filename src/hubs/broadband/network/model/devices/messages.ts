import { deviceState } from 'config/copy/homeWifi/devices';
import { groups } from 'config/copy/homeWifi/profiles';
import { millisecondsInDay } from 'date-fns/constants';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import type { Pause } from '../Pause';
import type { PrioritisationRecord } from '../records';

export function describeLastConnection(lastConnected: string, now: Date) {
  const texts = groups.groupDetails.lastConnected;
  const time = parseISO(lastConnected.replaceAll(' ', 'T'));
  if (!isValid(time)) return texts.disconnected;

  const age = (now.getTime() - time.getTime()) / millisecondsInDay;
  if (age < 1 && time.getDate() === now.getDate()) return texts.sameDay(lightFormat(time, 'HH:mm'));
  if (differenceInCalendarDays(now, time) === 1) return texts.yesterday;
  if (time.getFullYear() !== now.getFullYear() || age > 365) {
    return texts.otherDay(lightFormat(time, 'dd/MM/yy'));
  }
  return age > 1 ? texts.otherDay(lightFormat(time, 'dd/MM')) : texts.disconnected;
}

/**
 * Returns a label such as "Paused until 19:35". Includes "tomorrow" only if the pause ends in 24
 * hours or more.
 */
export function describePause(pause: Pause, now: Date) {
  const end = parseISO(pause.end ?? '');
  const days = differenceInDays(end, now);
  if (!isValid(end) || days > 1) return deviceState.paused;

  const time = lightFormat(end, 'HH:mm');
  return deviceState.pausedUntil(days === 1 ? deviceState.tomorrowAt(time) : time);
}

/** Returns a time such as "08:30" or "8:30 tomorrow", or an empty string for an invalid date. */
export function getCurrentPrioritisedUntilTime(date: Date, now = new Date()) {
  if (!isValid(date)) return '';
  return differenceInCalendarDays(date, now) > 0
    ? deviceState.tomorrowAt(lightFormat(date, 'H:mm'))
    : lightFormat(date, 'HH:mm');
}

export function describePrioritisation({ endsAt }: PrioritisationRecord, now: Date) {
  const until = getCurrentPrioritisedUntilTime(parseISO(endsAt ?? ''), now);
  return until ? deviceState.prioritisedUntil(until) : deviceState.prioritised;
}
