import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import type { Day } from 'core/gateway/schema';
import type { Time } from 'design/timeSelect';
import { array, mixed, object, type TestContext } from 'yup';
import { type Clash, type Groups, Schedule, TimeOfDayPeriod } from '../../../network/model';
import type { ScheduleParams } from '../scheduleFlow';

export type ScheduleTimes = {
  pauseScheduleTime: Time;
  resumeScheduleTime: Time;
  /** In the order in which they were picked. */
  selectedWeekdays: Day[];
};

/** The schedules that a new one would run into, and on which of its own days. */
export type Overlaps = Clash & { schedules: Schedule[]; days: Day[] };

const { noDaysSelected, scheduleClash } = downtimeSchedules.setScreenTime;

export const toPeriod = ({ pauseScheduleTime, resumeScheduleTime }: ScheduleTimes) => ({
  start: pauseScheduleTime,
  end: resumeScheduleTime,
});

const doTimesMatch = (times: ScheduleTimes) => new TimeOfDayPeriod(toPeriod(times)).doTimesMatch;

/** Gives nothing where there is nothing to judge: no profile to look in, or equal times. */
export function findOverlappingSchedules(
  times: ScheduleTimes,
  profiles: Groups | undefined,
  { groupId, scheduleId }: ScheduleParams,
): Overlaps | undefined {
  if (!profiles || !groupId || doTimesMatch(times)) return undefined;

  const candidate = new Schedule({
    reference: scheduleId,
    days: times.selectedWeekdays,
    timeOfDayPeriod: toPeriod(times),
  });
  const { conflicts = [], schedules } =
    profiles.getSchedulesBy(groupId)?.conflictingSchedules(candidate) ?? {};
  return {
    start: conflicts.some(({ start }) => start),
    end: conflicts.some(({ end }) => end),
    schedules: schedules?.all ?? [],
    days: conflicts.flatMap(({ days }) => days.map(({ day }) => day)),
  };
}

/** A test of one field that looks at them all. */
const unless =
  (isWrong: (times: ScheduleTimes) => boolean) =>
  (_: unknown, { parent }: TestContext) =>
    !isWrong(parent);

export const getValidationSchema = (checkOverlaps: (times: ScheduleTimes) => Clash) =>
  object({
    selectedWeekdays: array().test(
      'atLeastOneDaySelected',
      noDaysSelected,
      (days) => !!days?.length,
    ),
    pauseScheduleTime: mixed().test(
      'scheduleStartConflicts',
      scheduleClash.overlap,
      unless((times) => checkOverlaps(times).start),
    ),
    resumeScheduleTime: mixed()
      .test('startAndEndDiffer', scheduleClash.sameTime, unless(doTimesMatch))
      .test(
        'scheduleEndConflicts',
        scheduleClash.overlap,
        unless((times) => checkOverlaps(times).end),
      ),
  });
