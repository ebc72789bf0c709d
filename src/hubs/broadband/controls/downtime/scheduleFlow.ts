import type { BroadbandDowntimeScheduleInput, BroadbandIconType, Day } from 'core/gateway/schema';
import type { Time } from 'design/timeSelect';

/** The route params of the two steps that create or edit a schedule. */
export type ScheduleParams = {
  /** The reference of the profile that the schedule belongs to. */
  groupId?: string;
  /** The reference of the schedule to edit. Absent when a new schedule is created. */
  scheduleId?: string;
  /** The schedule to edit, as it was when the step was opened. */
  opened?: BroadbandDowntimeScheduleInput;
  scheduleName?: string;
  scheduleIcon?: BroadbandIconType;
  pauseTime?: Time;
  resumeTime?: Time;
  daysOfWeek?: Day[];
};

/** Names a profile's schedules for `useNetworkChange`. They must not overlap, so they share a name. */
export const nameSchedules = (groupId = '') => `schedules of ${groupId}`;

export type ScheduleStepProps = { route: { params?: ScheduleParams } };

/**
 * Returns the key of the alert that asks for confirmation before the flow closes. The onboarding
 * has a different alert, because closing the flow also ends the onboarding.
 */
export const getLeaveAlertKey = (isInOnboarding: boolean) =>
  isInOnboarding ? '.onboard.alert' : '.alert';
