import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import type { Day } from 'core/gateway/schema';
import type { Time } from 'design/timeSelect';
import { array, mixed, object, type TestContext } from 'yup';
import { type Clash, type Groups, Schedule, TimeOfDayPeriod } from '../../../network/model';
import type { ScheduleParams } from '../scheduleFlow';

export type ScheduleTimes = {
  pauseScheduleTime: Time;
  resumeScheduleTime: Time;
  /** In the order in which they were selected. */
  selectedWeekdays: Day[];
};

/**
 * The existing schedules that overlap with the chosen times, and the chosen days on which they do.
 */
export type Overlaps = Clash & { schedules: Schedule[]; days: Day[] };

const { noDaysSelected, scheduleClash } = downtimeSchedules.setScreenTime;

export const toPeriod = ({ pauseScheduleTime, resumeScheduleTime }: ScheduleTimes) => ({
  start: pauseScheduleTime,
  end: resumeScheduleTime,
});

const doTimesMatch = (times: ScheduleTimes) => new TimeOfDayPeriod(toPeriod(times)).doTimesMatch;

/**
 * Returns undefined if there is nothing to check, because the profile is unknown or both times are
 * equal.
 */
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

/** Creates a yup test that reports an error for one field but can read all fields. */
const rejectIf =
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
      rejectIf((times) => checkOverlaps(times).start),
    ),
    resumeScheduleTime: mixed()
      .test('startAndEndDiffer', scheduleClash.sameTime, rejectIf(doTimesMatch))
      .test(
        'scheduleEndConflicts',
        scheduleClash.overlap,
        rejectIf((times) => checkOverlaps(times).end),
      ),
  });
