import type { BroadbandDowntimeScheduleInput as ScheduleInput } from 'core/gateway/schema';
import { Schedule } from '../../network/model';
import { DEFAULT_SCHEDULE_ICON } from './presets';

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
 * True if the stored schedule equals the one that was sent. The order of the days does not matter.
 */
export const isStoredAs = (
  { name, icon, days, timeOfDayPeriod }: ScheduleInput,
  stored: Schedule,
) =>
  stored.displayName.trim() === name.trim() &&
  stored.icon.reference === icon.iconReference &&
  stored.days.size === days.length &&
  days.every((day) => stored.days.contains({ day })) &&
  stored.timePeriodAsString === new Schedule({ timeOfDayPeriod }).timePeriodAsString;
