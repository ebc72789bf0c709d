import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { KovaRemoteConfig } from 'config/remote';
import { addHours } from 'date-fns/addHours';
import { minutesInHour } from 'date-fns/constants';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';
import { fillArray } from 'helpers/values';
import { getCurrentPrioritisedUntilTime, type Schedules } from '../../network/model';

/**
 * Returns when added hours start to count: at the end of the current priority, or now if that end
 * is missing, invalid or in the past.
 */
export function getStartOfAddedTime(currentEnd: string | undefined, now: Date) {
  const end = parseISO(currentEnd ?? '');
  return end > now ? end : now;
}

const getMinutesLeft = (currentEnd: string | undefined, now: Date) =>
  differenceInMinutes(getStartOfAddedTime(currentEnd, now), now);

/** Returns how many whole hours can still be chosen. */
export const getMaxPrioritisationDuration = (
  maximum: number,
  currentEnd?: string,
  now = new Date(),
) => Math.floor(maximum - getMinutesLeft(currentEnd, now) / minutesInHour);

export const getDropdownItems = (count: number) =>
  fillArray(Math.max(count, 0), (_, index) => index + 1).map((hours) => ({
    text: devicePrioritisation.hours(hours),
    value: hours,
    analyticsElement: `${hours}-hour`,
  }));

/**
 * Returns the duration to send. The platform cannot extend a priority, so a new priority replaces
 * the current one and includes the minutes that were left.
 */
export const getDevicePriorityDuration = (hours: number, currentEnd?: string, now = new Date()) =>
  Math.min(
    hours * minutesInHour + getMinutesLeft(currentEnd, now),
    KovaRemoteConfig.CORVANE_MAX_PRIORITISED_DURATION_IN_HOURS * minutesInHour,
  );

/**
 * Returns the time at which a priority ends, such as "8:30 tomorrow". If `base` might be on a later
 * day, pass the current date as `today`, because "tomorrow" is relative to `today`.
 */
export const getPrioritiseUntilTime = (base: Date, hours: number, today = base) =>
  getCurrentPrioritisedUntilTime(addHours(base, hours), today);

/** Returns the schedules that would take the device off the Wi-Fi before its priority ends. */
export function getConflictingDowntimeSchedules(
  schedules?: Schedules,
  hours?: number,
  currentEnd?: string,
  now = new Date(),
) {
  if (!schedules || !hours) return null;
  return schedules.getSchedulesInDateRange(
    now,
    addHours(getStartOfAddedTime(currentEnd, now), hours),
  );
}
