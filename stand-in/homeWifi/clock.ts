import type { BroadbandPauseType, BroadbandTimeOfDay, Day } from 'core/gateway/schema';
import { addDays } from 'date-fns/addDays';
import type { Device, Home, Pause, Profile, Schedule } from './home';

// Calculates which pauses and downtime are in effect right now. All homes use the clock of this
// computer.

export const minute = 60_000;
export const hour = 60 * minute;

export const week: Day[] = [
  'SUNDAY',
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
];

const at = (day: Date, time: BroadbandTimeOfDay) =>
  new Date(day).setHours(time.hour, time.minute, 0, 0);

export const periodOf = ({ timeOfDayPeriod }: Schedule) =>
  typeof timeOfDayPeriod === 'function' ? timeOfDayPeriod() : timeOfDayPeriod;

function downtimeOn(day: Date, schedule: Schedule) {
  const timeOfDayPeriod = periodOf(schedule);
  const start = at(day, timeOfDayPeriod.start);
  const end = at(day, timeOfDayPeriod.end);
  return { start, end: end > start ? end : at(addDays(day, 1), timeOfDayPeriod.end) };
}

/** Returns the current period of downtime, unless the customer has ended it early. */
export function currentDowntime(schedule: Schedule) {
  const now = Date.now();
  const { days, wokenAt = -Infinity } = schedule;
  return [addDays(now, -1), new Date(now)]
    .filter((date) => days.some((day) => week.indexOf(day) === date.getDay()))
    .map((date) => downtimeOn(date, schedule))
    .find(({ start, end }) => wokenAt < start && start <= now && now < end);
}

export type PauseState = { type: BroadbandPauseType; end?: number };

export const isRunning = (pause?: Pause): pause is Pause =>
  pause !== undefined && Date.now() < (pause.end ?? Infinity);

/** A manual pause takes precedence over downtime. */
function pauseStateOf(pause?: Pause, schedules: Schedule[] = []): PauseState {
  if (isRunning(pause)) return { type: 'PAUSED', end: pause.end };
  const downtime = schedules.map(currentDowntime).find(Boolean);
  return downtime ? { type: 'DOWNTIME', end: downtime.end } : { type: 'NONE' };
}

export const pauseStateOfProfile = ({ pause, schedules }: Profile) =>
  pauseStateOf(pause, schedules);

export const pauseStateOfDevice = ({ pause, profile }: Device) =>
  pauseStateOf(pause, profile?.schedules);

export const runningPriority = ({ priority }: Home, device: Device) =>
  priority?.device === device && isRunning(priority) ? priority : undefined;
