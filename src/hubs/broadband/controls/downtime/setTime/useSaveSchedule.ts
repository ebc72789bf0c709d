import { downtime, downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { failures } from 'config/copy/homeWifi/errors';
import type { BroadbandDowntimeScheduleInput as ScheduleInput } from 'core/gateway/schema';
import { useCreateDowntimeScheduleMutation } from 'core/operations/homeWifi/createDowntimeSchedule.generated';
import { useEditDeviceProfileDowntimeMutation } from 'core/operations/homeWifi/editDeviceProfileDowntime.generated';
import { ScreenNames } from 'helpers/screens';
import { useRef } from 'react';
import { steps, useNetworkChange } from '../../../network/changes';
import { type Hub, Schedule, type Schedules } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { DEFAULT_SCHEDULE_ICON } from '../presets';
import { nameSchedules, type ScheduleParams } from '../scheduleFlow';
import { hasSameTimes, isStoredAs, mergeSchedule, toScheduleInput } from '../scheduleInput';
import { modes } from './modes';
import { type ScheduleTimes, toPeriod } from './scheduleTimes';

const { alreadyDeleted, scheduleClash } = downtimeSchedules.setScreenTime;

/** Repeats the form's checks, because another phone may have changed the schedules since. */
function checkFit(schedules: Schedules | undefined, schedule: ScheduleInput, stored?: Schedule) {
  if (schedules?.isExistingScheduleName(schedule.name, stored?.name)) {
    throw new steps.OutdatedChange(downtime.personalise.error.nameAlreadyExists);
  }
  // A schedule that already overlaps can still be renamed.
  if (stored && hasSameTimes(schedule, stored)) return;
  const { reference } = stored ?? {};
  const candidate = new Schedule({ ...schedule, icon: undefined, reference });
  if (schedules?.conflictingSchedules(candidate).schedules.size) {
    throw new steps.OutdatedChange(scheduleClash.overlap);
  }
}

/**
 * Creates or updates the schedule. Then shows a summary during the onboarding, and closes the flow
 * otherwise.
 */
export function useSaveSchedule(params: ScheduleParams, times: ScheduleTimes) {
  const { groupId: groupReference = '', scheduleId: reference = '', opened } = params;
  const { scheduleName = '', scheduleIcon = DEFAULT_SCHEDULE_ICON } = params;
  const { isInOnboarding, onboardingNav } = useCorvNavigation();
  const create = useCreateDowntimeScheduleMutation();
  const edit = useEditDeviceProfileDowntimeMutation();
  const mode = reference ? modes.edit : modes.create;
  const describeFailure = reference ? failures.editSchedule : failures.createSchedule;
  const getSchedules = (hub: Hub) => hub.groups.getSchedulesBy(groupReference);
  /** Empty until this form knows that the schedule exists, possibly from an earlier press. */
  const existing = useRef(reference);
  /**
   * What the customer's edit starts from: the opened schedule or, after a press that was stored, what
   * the form showed at that press.
   */
  const loaded = useRef(opened);
  const lastPress = useRef<{ chosen: ScheduleInput; sent: ScheduleInput }>(undefined);

  const schedule = {
    icon: { iconReference: scheduleIcon },
    days: times.selectedWeekdays,
    name: scheduleName,
    timeOfDayPeriod: toPeriod(times),
  } satisfies ScheduleInput;

  // The customer cannot edit the form while the request is in flight, so `schedule` is still the
  // schedule that was sent.
  const showSummary = () =>
    onboardingNav({
      screen: ScreenNames.CORV_ONBOARDING_SCHEDULE_SUMMARY,
      params: {
        groupId: groupReference,
        schedules: [{ ...schedule, icon: { reference: scheduleIcon } }],
      },
    });

  const saving = useNetworkChange({
    name: nameSchedules(groupReference),
    failure: describeFailure(scheduleName),
    isOnce: !reference,
    apply(hub: Hub, chosen: ScheduleInput) {
      const schedules = getSchedules(hub);
      const stored = schedules?.findBy('reference', existing.current);
      if (reference && !stored) throw new steps.OutdatedChange(alreadyDeleted);
      // The last press may have been stored although its result was unknown.
      if (stored && lastPress.current && isStoredAs(lastPress.current.sent, stored))
        loaded.current = lastPress.current.chosen;
      const newSchedule =
        stored && loaded.current
          ? mergeSchedule(toScheduleInput(stored), { loaded: loaded.current, chosen })
          : chosen;
      checkFit(schedules, newSchedule, stored);
      lastPress.current = { chosen, sent: newSchedule };
      return newSchedule;
    },
    send: (newSchedule): Promise<unknown> =>
      existing.current
        ? edit.mutateAsync({ reference: existing.current, groupReference, newSchedule })
        : create.mutateAsync({ reference: groupReference, schedules: [newSchedule] }),
    isMade(hub, sent) {
      const made = getSchedules(hub)?.all.find((stored) => isStoredAs(sent, stored));
      if (made && sent.name === scheduleName) existing.current = made.reference;
      return !!made;
    },
    onSuccess: [
      (tools) => {
        // The app may also have found out that a schedule from before a restart was created.
        const isFromHere = reference || tools.sent?.name === scheduleName;
        if (isInOnboarding() && tools.navigation.isFocused()) return isFromHere && showSummary();
        if (isFromHere) steps.close(tools);
        steps.trackSuccess(mode.successSection)(tools);
        steps.toast(mode.successMessage)(tools);
      },
    ],
  });

  return { ...saving, save: () => saving.mutate(schedule) };
}
