import type { BroadbandDowntimeScheduleInput } from 'core/gateway/schema';
import { useCreateDowntimeScheduleMutation } from 'core/operations/homeWifi/createDowntimeSchedule.generated';
import {
  type EditDeviceProfileDowntimeMutationVariables,
  useEditDeviceProfileDowntimeMutation,
} from 'core/operations/homeWifi/editDeviceProfileDowntime.generated';
import { ScreenNames } from 'helpers/screens';
import { useRef } from 'react';
import { steps, useFetchHub, useFreshChange, useNetworkChange } from '../../../network/changes';
import type { Hub } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { DEFAULT_SCHEDULE_ICON } from '../presets';
import type { ScheduleParams } from '../scheduleFlow';
import { isStoredAs, mergeSchedules, toScheduleInput } from '../scheduleInput';
import { modes, type ScheduleMode } from './modes';
import { type ScheduleTimes, toPeriod } from './scheduleTimes';

/**
 * Creates or updates the schedule. Then shows a summary during the onboarding, and closes the flow
 * otherwise.
 */
export function useSaveSchedule(params: ScheduleParams, times: ScheduleTimes) {
  const { groupId, scheduleId, opened } = params;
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
      params: { groupId, schedules: [{ ...schedule, icon: { reference: scheduleIcon } }] },
    });

  const afterwards = ({ successSection, successMessage }: ScheduleMode) =>
    isInOnboarding()
      ? [showSummary]
      : [steps.close, steps.trackSuccess(successSection), steps.toast(successMessage)];

  // Every version of the schedule that has been sent. The hub might have stored a version even if
  // its request failed, because perhaps only the response was lost.
  const attempts = useRef<BroadbandDowntimeScheduleInput[]>([]);

  const edit = useFreshChange(useEditDeviceProfileDowntimeMutation, {
    fetch: useFetchHub(),
    apply: (hub, { newSchedule, ...references }: EditDeviceProfileDowntimeMutationVariables) => {
      const { groupReference, reference } = references;
      const stored = hub?.groups.getSchedulesBy(groupReference)?.findBy('reference', reference);
      // The first attempt keeps changes from another phone. After that, a difference in the stored
      // schedule might come from this customer's own earlier attempt, so it is overwritten.
      const merges = stored && opened && attempts.current.length === 1;
      return {
        ...references,
        newSchedule: merges
          ? mergeSchedules(newSchedule, toScheduleInput(stored), opened)
          : newSchedule,
      };
    },
    onSuccess: [steps.refetchHub, ...afterwards(modes.edit)],
  });
  const sendEdit = (reference: string, groupReference: string) =>
    edit.mutate({ reference, groupReference, newSchedule: schedule });

  const findCreated = ({ groups }: Hub) =>
    groups
      .getSchedulesBy(groupId)
      ?.all.find((stored) => attempts.current.some((sent) => isStoredAs(sent, stored)));

  const create = useNetworkChange(useCreateDowntimeScheduleMutation, {
    onSuccess: [steps.refetchHub, ...afterwards(modes.create)],
    once: {
      isMade: (hub) => !!findCreated(hub),
      onFound: [
        ({ hub, ...tools }) => {
          const made = findCreated(hub);
          // If the customer has edited the schedule since the attempt that created it, send the
          // edit.
          if (made && groupId && !isStoredAs(schedule, made)) {
            return sendEdit(made.reference, groupId);
          }
          for (const step of afterwards(modes.create)) step(tools);
        },
      ],
    },
  });

  function save() {
    attempts.current.push(schedule);
    if (scheduleId && groupId) return sendEdit(scheduleId, groupId);
    create.mutate({ reference: groupId ?? '', schedules: [schedule] });
  }

  return { save, isSaving: create.isPending || edit.isPending };
}
