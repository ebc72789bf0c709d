import type { BroadbandDowntimeScheduleInput as ScheduleInput } from 'core/gateway/schema';
import { type FormEdit, mergeEdit, mergeLists } from '../../network/changes/mergeEdit';
import { Schedule } from '../../network/model';
import { DEFAULT_SCHEDULE_ICON } from './presets';
import type { ScheduleParams } from './scheduleFlow';

/** Converts a stored schedule to the input of a request that would leave the schedule unchanged. */
export const toScheduleInput = ({
  icon,
  days,
  displayName,
  timeOfDayPeriod: { start, end },
}: Schedule): ScheduleInput => ({
  icon: { iconReference: icon.reference ?? DEFAULT_SCHEDULE_ICON },
  days: days.values,
  name: displayName,
  timeOfDayPeriod: { start: { ...start }, end: { ...end } },
});

/**
 * Returns the route params for editing a schedule. They must be plain objects, because the
 * navigation state is stored and compared.
 */
export const toScheduleParams = (schedule: Schedule): ScheduleParams => {
  const { reference, name, icon, timeOfDayPeriod, days } = schedule;
  return {
    scheduleId: reference,
    opened: toScheduleInput(schedule),
    scheduleName: name,
    scheduleIcon: icon.reference ?? undefined,
    pauseTime: { ...timeOfDayPeriod.start },
    resumeTime: { ...timeOfDayPeriod.end },
    daysOfWeek: days.values,
  };
};

/**
 * Applies the customer's edit to the stored schedule. The days are merged one by one. The two times
 * are not, because a start from one phone and an end from another could pause the Wi-Fi all night.
 */
export function mergeSchedule(stored: ScheduleInput, edit: Required<FormEdit<ScheduleInput>>) {
  const merged = mergeEdit(stored, edit);
  const { loaded, chosen } = edit;
  const days = mergeLists(stored.days, { loaded: loaded.days, chosen: chosen.days });
  // A schedule needs a day, so if none is left, the customer gets the days that the form shows.
  return days.length > 0 ? { ...merged, days } : merged;
}

/** True if both schedules run at the same times. The order of the days does not matter. */
export const hasSameTimes = ({ days, timeOfDayPeriod }: ScheduleInput, stored: Schedule) =>
  stored.days.size === days.length &&
  days.every((day) => stored.days.contains({ day })) &&
  stored.timePeriodAsString === new Schedule({ timeOfDayPeriod }).timePeriodAsString;

/** True if the stored schedule equals the one that was sent. */
export const isStoredAs = (sent: ScheduleInput, stored: Schedule) =>
  stored.displayName.trim() === sent.name.trim() &&
  stored.icon.reference === sent.icon.iconReference &&
  hasSameTimes(sent, stored);
