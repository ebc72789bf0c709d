import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import type { BroadbandDowntimeScheduleInput } from 'core/gateway/schema';
import { useEditDeviceProfileDowntimeMutation } from 'core/operations/homeWifi/editDeviceProfileDowntime.generated';
import { ScreenNames } from 'helpers/screens';
import {
  type FormEdit,
  mergeEdit,
  steps,
  useFetchHub,
  useFreshChange,
  useNetworkChange,
} from '../../../network/changes';
import { useCorvNavigation } from '../../../network/opening';
import { DEFAULT_SCHEDULE_ICON } from '../presets';
import type { ScheduleParams } from '../scheduleFlow';
import { toScheduleInput } from '../scheduleInput';
import { modes, type ScheduleMode } from './modes';
import { type ScheduleTimes, toPeriod } from './scheduleTimes';
import { checkFit, findStored, useCreateScheduleOnce } from './useCreateScheduleOnce';

/**
 * Creates or updates the schedule. Then shows a summary during the onboarding, and closes the flow
 * otherwise.
 */
export function useSaveSchedule(params: ScheduleParams, times: ScheduleTimes) {
  const { groupId: groupReference = '', scheduleId: reference = '', opened } = params;
  const { scheduleName = '', scheduleIcon = DEFAULT_SCHEDULE_ICON } = params;
  const { isInOnboarding, onboardingNav } = useCorvNavigation();

  const schedule = {
    icon: { iconReference: scheduleIcon },
    days: times.selectedWeekdays,
    name: scheduleName,
    timeOfDayPeriod: toPeriod(times),
  } satisfies BroadbandDowntimeScheduleInput;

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

  const afterwards = ({ successSection, successMessage }: ScheduleMode) => [
    steps.refetchHub,
    ...(isInOnboarding()
      ? [showSummary]
      : [steps.close, steps.trackSuccess(successSection), steps.toast(successMessage)]),
  ];

  const create = useNetworkChange(useCreateScheduleOnce, {
    // `useCreateScheduleOnce` has already looked for the schedule.
    isMade: () => false,
    onSuccess: afterwards(modes.create),
  });

  const edit = useFreshChange(useEditDeviceProfileDowntimeMutation, {
    fetch: useFetchHub(),
    apply(hub, change: FormEdit<BroadbandDowntimeScheduleInput>, lastChange) {
      const stored = hub?.groups.getSchedulesBy(groupReference)?.findBy('reference', reference);
      if (!stored) throw new steps.OutdatedChange(downtimeSchedules.setScreenTime.alreadyDeleted);
      const newSchedule = mergeEdit(toScheduleInput(stored), change, lastChange);
      checkFit(hub, { groupReference, schedule: newSchedule }, reference);
      return { reference, groupReference, newSchedule };
    },
    isMade: (hub, sent) =>
      findStored(hub, groupReference, sent.newSchedule)?.reference === reference,
    onSuccess: afterwards(modes.edit),
  });

  return {
    save() {
      if (reference && groupReference) edit.mutate({ loaded: opened, chosen: schedule });
      else create.mutate({ groupReference, schedule });
    },
    isSaving: create.isPending || edit.isPending,
    isResultUnknown: create.isResultUnknown || edit.isResultUnknown,
  };
}
