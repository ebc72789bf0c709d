import type { BroadbandDowntimeScheduleInput, BroadbandIconType, Day } from 'core/gateway/schema';
import type { Time } from 'design/timeSelect';

/** What both steps are opened with. */
export type ScheduleParams = {
  /** The profile that the schedule belongs to. */
  groupId?: string;
  /** With it a schedule is edited, without it one is made. */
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

/** Leaving the onboarding ends more than a schedule, so editors word that question apart. */
export const getLeaveAlertKey = (isInOnboarding: boolean) =>
  isInOnboarding ? '.onboard.alert' : '.alert';
