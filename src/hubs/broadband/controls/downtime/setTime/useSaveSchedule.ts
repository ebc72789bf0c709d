import type { BroadbandDowntimeScheduleInput } from 'core/gateway/schema';
import { useCreateDowntimeScheduleMutation } from 'core/operations/homeWifi/createDowntimeSchedule.generated';
import {
  type EditDeviceProfileDowntimeMutationVariables,
  useEditDeviceProfileDowntimeMutation,
} from 'core/operations/homeWifi/editDeviceProfileDowntime.generated';
import { ScreenNames } from 'helpers/screens';
import { useRef } from 'react';
import { steps, useFreshChange, useLookAtHub, useNetworkChange } from '../../../network/changes';
import type { Hub } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { DEFAULT_SCHEDULE_ICON } from '../presets';
import type { ScheduleParams } from '../scheduleFlow';
import { isStoredAs, mergeSchedules, toScheduleInput } from '../scheduleInput';
import { modes, type ScheduleMode } from './modes';
import { type ScheduleTimes, toPeriod } from './scheduleTimes';

/** Sends the schedule, new or changed. The onboarding then shows it; elsewhere the flow closes. */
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

  // Any of these may be stored although it seemed to fail: only the response was lost.
  const tried = useRef<BroadbandDowntimeScheduleInput[]>([]);

  const edit = useFreshChange(useEditDeviceProfileDowntimeMutation, {
    fetch: useLookAtHub(),
    apply: (hub, { newSchedule, ...references }: EditDeviceProfileDowntimeMutationVariables) => {
      const { groupReference, reference } = references;
      const stored = hub?.groups.getSchedulesBy(groupReference)?.findBy('reference', reference);
      // After a first attempt, what differs at the hub may be this customer's own earlier choice.
      const merges = stored && opened && tried.current.length === 1;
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

  const findMade = ({ groups }: Hub) =>
    groups
      .getSchedulesBy(groupId)
      ?.all.find((stored) => tried.current.some((sent) => isStoredAs(sent, stored)));

  const create = useNetworkChange(useCreateDowntimeScheduleMutation, {
    onSuccess: [steps.refetchHub, ...afterwards(modes.create)],
    once: {
      isMade: (hub) => !!findMade(hub),
      onFound: [
        ({ hub, ...tools }) => {
          const made = findMade(hub);
          // The customer has changed the schedule since that attempt.
          if (made && groupId && !isStoredAs(schedule, made)) {
            return sendEdit(made.reference, groupId);
          }
          for (const step of afterwards(modes.create)) step(tools);
        },
      ],
    },
  });

  function save() {
    tried.current.push(schedule);
    if (scheduleId && groupId) return sendEdit(scheduleId, groupId);
    create.mutate({ reference: groupId ?? '', schedules: [schedule] });
  }

  return { save, isSaving: create.isPending || edit.isPending };
}
