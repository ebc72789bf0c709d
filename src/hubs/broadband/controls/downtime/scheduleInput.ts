import type { BroadbandDowntimeScheduleInput as ScheduleInput } from 'core/gateway/schema';
import { Schedule } from '../../network/model';
import { DEFAULT_SCHEDULE_ICON } from './presets';

/** What a request would hold to store the schedule as it is. */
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

/** The stored schedule with only what the customer has changed since they opened it. */
export function mergeSchedules(
  chosen: ScheduleInput,
  stored: ScheduleInput,
  opened: ScheduleInput,
): ScheduleInput {
  const pick = <Field extends keyof ScheduleInput>(field: Field) =>
    JSON.stringify(chosen[field]) === JSON.stringify(opened[field]) ? stored[field] : chosen[field];
  return {
    icon: pick('icon'),
    days: pick('days'),
    name: pick('name'),
    timeOfDayPeriod: pick('timeOfDayPeriod'),
  };
}

/** True if the schedule is stored exactly as it was sent. Its days may have another order. */
export const isStoredAs = (
  { name, icon, days, timeOfDayPeriod }: ScheduleInput,
  stored: Schedule,
) =>
  stored.displayName.trim() === name.trim() &&
  stored.icon.reference === icon.iconReference &&
  stored.days.size === days.length &&
  days.every((day) => stored.days.contains({ day })) &&
  stored.timePeriodAsString === new Schedule({ timeOfDayPeriod }).timePeriodAsString;
