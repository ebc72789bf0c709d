import { byRank } from '../orders';
import type { ScheduleRecord } from '../records';
import { Days } from './Days';
import {
  convertBroadbandTimeOfDayToMinutesAfterMidnight,
  doesTimeOverlapMidnight,
  isTimeAfterGivenTime,
  MINUTES_IN_DAY,
} from './times';
import { getArrayOfDaysFromStartDay, getPreviousDay, getWeekday } from './week';

/** Sorts in place by the next start. Schedules still running since yesterday come first. */
export const sortSchedulesFromNow = <T extends ScheduleRecord>(schedules: T[], date = new Date()) =>
  schedules.sort(byRank((schedule: ScheduleRecord) => getNextStart(schedule, date)));

/** Returns the next start in minutes, counted from the midnight at the start of `date`. */
function getNextStart({ days: given, timeOfDayPeriod: period }: ScheduleRecord, date: Date) {
  const days = given ?? [];
  const today = getWeekday(date);
  if (doesTimeOverlapMidnight(period) && days.includes(getPreviousDay(today))) return -Infinity;

  const start = convertBroadbandTimeOfDayToMinutesAfterMidnight(period?.start);
  const isOverForToday =
    days.includes(today) && !isTimeAfterGivenTime(period?.start, period?.end, date);
  if (isOverForToday && days.length === 1) return Days.MINUTES_IN_WEEK + start;

  const daysAhead = getArrayOfDaysFromStartDay(date.getDay()).findIndex(
    (day) => days.includes(day) && !(day === today && isOverForToday),
  );
  return daysAhead * MINUTES_IN_DAY + start;
}
