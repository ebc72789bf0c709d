import { downtime, downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { makeOnce } from 'core/changes/makeOnce';
import { type UseMutationOptions, useMutation } from 'core/gateway/homeWifiHooks';
import type { BroadbandDowntimeScheduleInput as ScheduleInput } from 'core/gateway/schema';
import { useCreateDowntimeScheduleMutation } from 'core/operations/homeWifi/createDowntimeSchedule.generated';
import { useEditDeviceProfileDowntimeMutation } from 'core/operations/homeWifi/editDeviceProfileDowntime.generated';
import { useRef } from 'react';
import { steps, useFetchHub } from '../../../network/changes';
import { type Hub, Schedule } from '../../../network/model';
import { isStoredAs } from '../scheduleInput';

type Variables = { groupReference: string; schedule: ScheduleInput };

const getKey = () => ['createScheduleOnce'];

export const findStored = (hub: Hub | null, groupReference: string, schedule: ScheduleInput) =>
  hub?.groups.getSchedulesBy(groupReference)?.all.find((stored) => isStoredAs(schedule, stored));

/**
 * Repeats the form's checks, because another phone may have changed the schedules in the meantime.
 * Throws if the name is taken or the times overlap.
 */
export function checkFit(
  hub: Hub | null,
  { groupReference, schedule }: Variables,
  ownReference?: string,
) {
  const schedules = hub?.groups.getSchedulesBy(groupReference);
  const own = schedules?.findBy('reference', ownReference ?? '');
  if (schedules?.isExistingScheduleName(schedule.name, own?.name)) {
    throw new steps.OutdatedChange(downtime.personalise.error.nameAlreadyExists);
  }
  const candidate = new Schedule({ ...schedule, icon: undefined, reference: ownReference });
  if (schedules?.conflictingSchedules(candidate).schedules.size) {
    throw new steps.OutdatedChange(downtimeSchedules.setScreenTime.scheduleClash.overlap);
  }
}

/**
 * Creates a schedule only once, even if a response is lost. If the customer has edited the schedule
 * since the attempt that created it, applies the edit to that schedule.
 */
export function useCreateScheduleOnce(options?: UseMutationOptions<void, unknown, Variables>) {
  const fetchHub = useFetchHub();
  const create = useCreateDowntimeScheduleMutation();
  const edit = useEditDeviceProfileDowntimeMutation();
  const attempts = useRef<ScheduleInput[]>([]);

  return useMutation({
    ...options,
    mutationKey: getKey(),
    async mutationFn(variables) {
      const { groupReference, schedule } = variables;
      let own: Schedule | undefined;

      await makeOnce<ScheduleInput, unknown>({
        name: `schedule of ${groupReference}`,
        details: schedule,
        isMade: async (sent) => !!findStored(await fetchHub(), groupReference, sent),
        async check() {
          const hub = await fetchHub();
          own = attempts.current
            .map((sent) => findStored(hub, groupReference, sent))
            .find((stored) => stored);
          checkFit(hub, variables, own?.reference);
          attempts.current.push(schedule);
        },
        send: () =>
          own
            ? edit.mutateAsync({ reference: own.reference, groupReference, newSchedule: schedule })
            : create.mutateAsync({ reference: groupReference, schedules: [schedule] }),
      });
    },
  });
}
useCreateScheduleOnce.getKey = getKey;
