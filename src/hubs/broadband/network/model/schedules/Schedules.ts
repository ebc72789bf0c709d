import { addMinutes } from 'date-fns/addMinutes';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { MutableBaseCollection } from 'helpers/BaseCollection';
import { toCapsAndTrim } from 'helpers/text';
import { fillArray } from 'helpers/values';
import { byRank } from '../orders';
import type { List, Maybe, ScheduleRecord } from '../records';
import { Days } from './Days';
import { type Overlap, Schedule } from './Schedule';
import { convertDateToMinutesAfterMidnight, MINUTES_IN_DAY } from './times';

export class Schedules extends MutableBaseCollection<ScheduleRecord, Schedule> {
  constructor(records?: Maybe<List<ScheduleRecord>>) {
    super(Schedule, records);
  }

  get activeDowntime() {
    return this.findBy('isActive', true);
  }

  get nextStartingSchedule() {
    return this.findNextToStart(new Date());
  }

  findNextToStart(now: Date) {
    const bySoonest = byRank((schedule: Schedule) => getTimeUntilStartForSchedule(schedule, now));
    return this.toSorted(bySoonest)[0];
  }

  /** Pass the stored name of an edited schedule as `ownName`, because the schedule may keep it. */
  isExistingScheduleName(name: string, ownName?: string) {
    return this.all.some(
      (schedule) =>
        schedule.name !== ownName && toCapsAndTrim(schedule.displayName) === toCapsAndTrim(name),
    );
  }

  /**
   * Returns the schedules that are active now or start in the range, which begins now. A schedule
   * that should be running but is not active was ended early, so its current run does not count.
   */
  getSchedulesInDateRange(from: Date, to: Date) {
    // Checks each minute instead of comparing times of day. When the clocks go back, an hour can
    // start and end at the same time of day.
    const minutes = fillArray(differenceInMinutes(to, from), (_, passed) =>
      addMinutes(from, passed),
    );
    const found = new Schedules();
    for (const schedule of this.all) {
      const isRunning = minutes.map((minute) => schedule.isRunningAt(minute));
      const startsInRange = isRunning.some((runs, index) => runs && isRunning[index - 1] === false);
      if (startsInRange || (schedule.isActive && isRunning[0])) found.add(schedule);
    }
    return found;
  }

  /** Ignores the stored version of the schedule itself, so that an edited schedule can be saved. */
  conflictingSchedules(schedule: Schedule) {
    const conflicts: Overlap[] = [];
    const schedules = new Schedules();
    for (const member of this.all) {
      const overlap = member.reference !== schedule.reference && member.overlaps(schedule);
      if (!overlap) continue;
      conflicts.push(overlap);
      schedules.add(member);
    }
    return { conflicts, schedules };
  }
}

/**
 * Returns the number of minutes until the next start. This is 0 during the minute of the start, and
 * infinite for a schedule without days.
 */
export function getTimeUntilStartForSchedule({ days, timeOfDayPeriod }: Schedule, now: Date) {
  const minuteOfWeek = now.getDay() * MINUTES_IN_DAY + convertDateToMinutesAfterMidnight(now);
  const waits = days.map(({ day }) => {
    const start = Days.getWeekdayIndex(day) * MINUTES_IN_DAY + timeOfDayPeriod.inMinutes.start;
    return (start - minuteOfWeek + Days.MINUTES_IN_WEEK) % Days.MINUTES_IN_WEEK;
  });
  return Math.min(...waits);
}
