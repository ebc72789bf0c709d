import { padLeadingZero } from 'helpers/text';
import type { Maybe, PeriodRecord, TimeOfDayRecord } from '../records';

// In this file, a number stands for a time of day in minutes after midnight.

export const MINUTES_IN_DAY = 24 * 60;

type Time = Maybe<TimeOfDayRecord>;

export const getNextDayOffset = (isNextDay: boolean) => (isNextDay ? MINUTES_IN_DAY : 0);

export const getNumberAsTwoDigits = (number: number) => padLeadingZero(number, 2);

/** Returns midnight if the time is missing. */
export const getDefinedTimePeriod = (time: Time) => ({
  hour: time?.hour ?? 0,
  minute: time?.minute ?? 0,
});

export function convertBroadbandTimeOfDayToMinutesAfterMidnight(time: Time) {
  const { hour, minute } = getDefinedTimePeriod(time);
  return hour * 60 + minute;
}

const toMinutes = convertBroadbandTimeOfDayToMinutesAfterMidnight;

const getTimeOfDay = (date: Date) => ({ hour: date.getHours(), minute: date.getMinutes() });

export const convertDateToMinutesAfterMidnight = (date: Date) => toMinutes(getTimeOfDay(date));

export const doesTimeOverlapMidnight = (period: Maybe<PeriodRecord>) =>
  toMinutes(period?.start) > toMinutes(period?.end);

/**
 * True if the period has not ended yet on that day. For a period that runs past midnight, true
 * until the period starts.
 */
export const isTimeAfterGivenTime = (start: Time, end: Time, date: Date) =>
  toMinutes(doesTimeOverlapMidnight({ start, end }) ? start : end) >
  convertDateToMinutesAfterMidnight(date);

export const isTimeBeforeOrEqualToGivenTime = (time: Time, date: Date) =>
  toMinutes(time) <= convertDateToMinutesAfterMidnight(date);

/** Includes the start but not the end. */
export function isDateBetweenTimePeriod(start: Time, end: Time, date: Date) {
  const hasBegun = isTimeBeforeOrEqualToGivenTime(start, date);
  const hasEnded = isTimeBeforeOrEqualToGivenTime(end, date);
  return doesTimeOverlapMidnight({ start, end }) ? hasBegun || !hasEnded : hasBegun && !hasEnded;
}

/**
 * `start` is true if an interval starts inside the other one. `end` is true if it ends inside the
 * other one or encloses it.
 */
export type Clash = { start: boolean; end: boolean };

/** Returns how interval a overlaps with interval b. Intervals that only touch do not overlap. */
export function doScheduleTimesOverlap(
  aStart: number,
  aEnd: number,
  bStart: number,
  bEnd: number,
): Clash {
  const start = bStart <= aStart && aStart < bEnd;
  const endsInside = bStart < aEnd && aEnd <= bEnd;
  const encloses = aStart <= bStart && aStart < bEnd && aEnd >= bEnd && aEnd > bStart;
  return { start, end: endsInside || (!start && encloses) };
}
