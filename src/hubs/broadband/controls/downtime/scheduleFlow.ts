import type { BroadbandDowntimeScheduleInput, BroadbandIconType, Day } from 'core/gateway/schema';
import type { Time } from 'design/timeSelect';

/** The route params of both steps. */
export type ScheduleParams = {
  /** The reference of the profile that the schedule belongs to. */
  groupId?: string;
  /** The reference of the schedule to edit. Absent when a new schedule is created. */
  scheduleId?: string;
  /** The schedule to edit, as it was when the flow was opened. */
  opened?: BroadbandDowntimeScheduleInput;
  scheduleName?: string;
  scheduleIcon?: BroadbandIconType;
  pauseTime?: Time;
  resumeTime?: Time;
  daysOfWeek?: Day[];
};

export type ScheduleStepProps = { route: { params?: ScheduleParams } };

/**
 * Leaving this flow during onboarding also ends the onboarding, so the confirmation has its own
 * text there.
 */
export const getLeaveAlertKey = (isInOnboarding: boolean) =>
  isInOnboarding ? '.onboard.alert' : '.alert';
