import type { BroadbandDowntimeScheduleInput } from 'core/gateway/schema';
import { useCreateDowntimeScheduleMutation } from 'core/operations/homeWifi/createDowntimeSchedule.generated';
import { useEditDeviceProfileDowntimeMutation } from 'core/operations/homeWifi/editDeviceProfileDowntime.generated';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from '../../../network/changes';
import type { Hub } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { DEFAULT_SCHEDULE_ICON } from '../presets';
import type { ScheduleParams } from '../scheduleFlow';
import { modes, type ScheduleMode } from './modes';
import { type ScheduleTimes, toPeriod } from './scheduleTimes';

/** Sends the schedule, new or changed. The onboarding then shows it; elsewhere the flow closes. */
export function useSaveSchedule(params: ScheduleParams, times: ScheduleTimes) {
  const { groupId, scheduleId, scheduleName = '', scheduleIcon = DEFAULT_SCHEDULE_ICON } = params;
  const { isInOnboarding, onboardingNav } = useCorvNavigation();

  const schedule = {
    icon: { iconReference: scheduleIcon },
    days: times.selectedWeekdays,
    name: scheduleName,
    timeOfDayPeriod: toPeriod(times),
  } satisfies BroadbandDowntimeScheduleInput;

  // Nothing can be changed while the request is under way, so this is still what was sent.
  const showSummary = () =>
    onboardingNav({
      screen: ScreenNames.CORV_ONBOARDING_SCHEDULE_SUMMARY,
      params: { groupId, schedules: [{ ...schedule, icon: { reference: scheduleIcon } }] },
    });

  const afterwards = ({ successSection, successMessage }: ScheduleMode) =>
    isInOnboarding()
      ? [showSummary]
      : [steps.close, steps.trackSuccess(successSection), steps.toast(successMessage)];

  // No two schedules of a profile have the same name.
  const isMade = ({ groups }: Hub) =>
    !!groups
      .findBy('reference', groupId ?? '')
      ?.schedules.findBy('displayName', scheduleName.trim());

  const create = useNetworkChange(useCreateDowntimeScheduleMutation, {
    onSuccess: [steps.refetchHub, ...afterwards(modes.create)],
    once: { isMade, onFound: afterwards(modes.create) },
  });
  const edit = useNetworkChange(useEditDeviceProfileDowntimeMutation, {
    onSuccess: [steps.refetchHub, ...afterwards(modes.edit)],
  });

  const save = () =>
    scheduleId && groupId
      ? edit.mutate({ reference: scheduleId, groupReference: groupId, newSchedule: schedule })
      : create.mutate({ reference: groupId ?? '', schedules: [schedule] });

  return { save, isSaving: create.isPending || edit.isPending };
}
