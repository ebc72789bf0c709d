import { groups } from 'config/copy/homeWifi/profiles';
import { BroadbandIconType } from 'core/gateway/schema';
import { decodeCorvUnicodeString } from 'helpers/text';
import { getScheduleIconByIconType } from '../avatars';
import type { IconRecord, ScheduleRecord } from '../records';
import { type Day, Days } from './Days';
import { TimeOfDayPeriod } from './TimeOfDayPeriod';
import {
  type Clash,
  doScheduleTimesOverlap,
  getNextDayOffset,
  isDateBetweenTimePeriod,
  isTimeBeforeOrEqualToGivenTime,
} from './times';
import { getArrayOfDaysFromStartDay, getPreviousDay, getWeekday } from './week';

/** How a schedule overlaps with an existing one, and on which of its days. */
export type Overlap = Clash & { days: Day[] };

/**
 * A downtime schedule. On the chosen days of each week, it keeps a profile's devices off the Wi-Fi
 * between two times.
 */
export class Schedule {
  readonly reference: string;
  readonly days: Days;
  readonly name: string;
  readonly icon: IconRecord;
  readonly timeOfDayPeriod: TimeOfDayPeriod;
  readonly isActive: boolean;

  constructor(record: ScheduleRecord) {
    this.name = record.name ?? '';
    this.reference = record.reference || this.name;
    this.days = new Days(record.days);
    this.icon = record.icon ?? { reference: BroadbandIconType.DowntimeAvatar_4 };
    this.timeOfDayPeriod = new TimeOfDayPeriod(record.timeOfDayPeriod);
    this.isActive = record.isActive ?? false;
  }

  get displayName() {
    return decodeCorvUnicodeString(this.name);
  }

  get startTime() {
    return this.timeOfDayPeriod.displayStartTime;
  }

  get overlapsMidnight() {
    return this.timeOfDayPeriod.doesTimeEndOnNextDay();
  }

  /** Such as "20:00 - 08:00". */
  get timePeriodAsString() {
    const { start, end } = this.timeOfDayPeriod;
    return `${start.display} - ${end.display}`;
  }

  getIconURL() {
    return getScheduleIconByIconType({ iconReference: this.icon.reference });
  }

  /**
   * True if the schedule runs at the given date, calculated from its days and times. The platform's
   * own `isActive` is only for the current time.
   */
  isRunningAt(date: Date) {
    const { start, end } = this.timeOfDayPeriod;
    // After midnight, a schedule that is still running started on the previous day.
    const hasPassedMidnight = this.overlapsMidnight && !isTimeBeforeOrEqualToGivenTime(start, date);
    const today = getWeekday(date);
    const day = hasPassedMidnight ? getPreviousDay(today) : today;
    return isDateBetweenTimePeriod(start, end, date) && this.days.contains({ day });
  }

  /** Returns how the other schedule overlaps with this one, or false if it does not. */
  overlaps(other: Schedule): Overlap | false {
    // A schedule whose start and end are equal would never end, so it overlaps on every day.
    if (other.timeOfDayPeriod.doTimesMatch) {
      return { days: new Days(getArrayOfDaysFromStartDay(1)).all, start: true, end: true };
    }

    const today = this.doTimesOverlapToday(other);
    const days = today.start || today.end ? this.getConflictingDays(other, 'day') : [];
    let clashes = [today];

    if (this.overlapsMidnight) {
      const yesterday = this.doTimesOverlapYesterday(other);
      clashes = days.length > 0 ? [today, yesterday] : [yesterday];
      days.push(...this.getConflictingDays(other, yesterday.start ? 'yesterday' : 'day'));
    }
    if (other.overlapsMidnight) {
      const tomorrow = this.doTimesOverlapTomorrow(other);
      clashes.push(tomorrow);
      days.push(...this.getConflictingDays(other, tomorrow.end ? 'tomorrow' : 'day'));
    }

    const start = clashes.some((clash) => clash.start);
    const end = clashes.some((clash) => clash.end);
    if (days.length === 0 || !(start || end)) return false;
    return { days: Days.daysFromDayStrings(days.map(({ day }) => day)).all, start, end };
  }

  /**
   * Returns the other schedule's days that are also days of this one ("day"), or that come right
   * after ("yesterday") or right before ("tomorrow") a day of this one.
   */
  getConflictingDays(other: Schedule, key: 'day' | 'yesterday' | 'tomorrow') {
    return other.days.all.filter((day) => this.days.contains({ day: day[key] }));
  }

  /** Compares the times if both schedules start on the same day. */
  doTimesOverlapToday(other: Schedule) {
    return doScheduleTimesOverlap(...getSpan(other), ...getSpan(this));
  }

  /** Compares the times if this schedule started the day before the other one. */
  doTimesOverlapYesterday(other: Schedule) {
    const { start, end } = this.timeOfDayPeriod.inMinutes;
    const [otherStart, otherEnd] = getSpan(other);
    const shift = getNextDayOffset(otherStart <= end);
    return doScheduleTimesOverlap(otherStart + shift, otherEnd + shift, start, end + shift);
  }

  /** Compares the times if this schedule starts the day after the other one. */
  doTimesOverlapTomorrow(other: Schedule) {
    const { start, end } = this.timeOfDayPeriod.inMinutes;
    const { start: otherStart, end: otherEnd } = other.timeOfDayPeriod.inMinutes;
    const shift = getNextDayOffset(start <= otherEnd);
    return doScheduleTimesOverlap(otherStart, otherEnd + shift, start + shift, end + shift);
  }
}

/** Returns the start and end in minutes, both counted from the midnight before the start. */
function getSpan({ timeOfDayPeriod, overlapsMidnight }: Schedule): [number, number] {
  const { start, end } = timeOfDayPeriod.inMinutes;
  return [start, end + getNextDayOffset(overlapsMidnight)];
}

/** Returns a label such as "Bedtime until 07:05". */
export const describeDowntime = (schedule?: Schedule) =>
  groups.groupDetails.details.downtime(
    schedule?.displayName ?? '',
    schedule?.timeOfDayPeriod.end ?? {},
  );
