import { MutableBaseCollection } from 'helpers/BaseCollection';
import { toCapsAndTrim } from 'helpers/text';
import { byRank } from '../orders';
import type { List, Maybe, ScheduleRecord } from '../records';
import { Days } from './Days';
import { type Overlap, Schedule } from './Schedule';
import { convertDateToMinutesAfterMidnight, getTimeOfDay, MINUTES_IN_DAY } from './times';
import { getWeekday } from './week';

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

  /** A schedule that is being edited may keep its own name. */
  isExistingScheduleName(name: string, ownName?: string) {
    return this.all.some(
      (schedule) =>
        schedule.name !== ownName && toCapsAndTrim(schedule.displayName) === toCapsAndTrim(name),
    );
  }

  /** Those that run at some time in a range of less than a day. */
  getSchedulesInDateRange(from: Date, to: Date) {
    const range = new Schedule({
      days: [getWeekday(from)],
      timeOfDayPeriod: { start: getTimeOfDay(from), end: getTimeOfDay(to) },
    });
    return this.conflictingSchedules(range).schedules;
  }

  /** An edited schedule never clashes with its stored self. */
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

/** In minutes: 0 within the minute of the start, and infinite for a schedule without days. */
export function getTimeUntilStartForSchedule({ days, timeOfDayPeriod }: Schedule, now: Date) {
  const minuteOfWeek = now.getDay() * MINUTES_IN_DAY + convertDateToMinutesAfterMidnight(now);
  const waits = days.map(({ day }) => {
    const start = Days.getWeekdayIndex(day) * MINUTES_IN_DAY + timeOfDayPeriod.inMinutes.start;
    return (start - minuteOfWeek + Days.MINUTES_IN_WEEK) % Days.MINUTES_IN_WEEK;
  });
  return Math.min(...waits);
}
