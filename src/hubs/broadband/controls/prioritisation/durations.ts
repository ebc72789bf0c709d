import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { KovaRemoteConfig } from 'config/remote';
import { addHours } from 'date-fns/addHours';
import { minutesInHour } from 'date-fns/constants';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';
import { fillArray } from 'helpers/values';
import { getCurrentPrioritisedUntilTime, type Schedules } from '../../network/model';

/** Where added hours begin. An end that has passed, or that cannot be read, leaves no time. */
export function getStartOfAddedTime(currentEnd: string | undefined, now: Date) {
  const end = parseISO(currentEnd ?? '');
  return end > now ? end : now;
}

const getMinutesLeft = (currentEnd: string | undefined, now: Date) =>
  differenceInMinutes(getStartOfAddedTime(currentEnd, now), now);

/** The whole hours that may still be chosen. */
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

/** The minutes to send. The platform cannot extend, so they include those that are left. */
export const getDevicePriorityDuration = (hours: number, currentEnd?: string, now = new Date()) =>
  Math.min(
    hours * minutesInHour + getMinutesLeft(currentEnd, now),
    KovaRemoteConfig.CORVANE_MAX_PRIORITISED_DURATION_IN_HOURS * minutesInHour,
  );

/** Hours that are added to a later end need to be told which day is today. */
export const getPrioritiseUntilTime = (base: Date, hours: number, today = base) =>
  getCurrentPrioritisedUntilTime(addHours(base, hours), today);

/** The schedules that would take the device off the Wi-Fi before its priority has ended. */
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
