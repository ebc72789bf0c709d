import { failures } from 'config/copy/homeWifi/errors';
import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { usePrioritiseDeviceMutation } from 'core/operations/homeWifi/prioritiseDevice.generated';
import { useUnpauseDeviceMutation } from 'core/operations/homeWifi/unpauseDevice.generated';
import { useUnprioritiseDeviceMutation } from 'core/operations/homeWifi/unprioritiseDevice.generated';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { addMinutes } from 'date-fns/addMinutes';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from '../../../network/changes';
import type { Hub } from '../../../network/model';
import { getDevicePriorityDuration } from '../durations';
import { showOutcome } from '../outcome/showOutcome';

export type PriorityRequest = {
  deviceMacAddress: string;
  deviceName: string;
  /** In hours. 0 until the customer has chosen a duration. */
  duration: number;
  isPausedDevice: boolean;
  isExtendingPrioritisation: boolean;
  prioritisationEndTime?: string;
};

/** Prioritises a device, or adds hours to its current priority. */
export function usePrioritiseDevice(request: PriorityRequest) {
  const { deviceMacAddress: reference, deviceName, isExtendingPrioritisation } = request;
  const dispatch = useAppDispatch();
  const unpause = useUnpauseDeviceMutation();
  const unprioritise = useUnprioritiseDeviceMutation();
  const prioritise = usePrioritiseDeviceMutation();

  const change = useNetworkChange({
    name: `priority of ${reference}`,
    failure: failures.prioritise(deviceName),
    // A repeated extension would add its hours twice.
    isOnce: true,
    apply(hub: Hub, { hours, isExtension }: { hours: number; isExtension: boolean }) {
      const holder = hub.prioritisedDevice;
      const isOwn = holder?.connection.macAddress === reference;
      if (holder && !(isOwn && isExtendingPrioritisation)) {
        throw new steps.OutdatedChange(devicePrioritisation.alreadyTaken);
      }
      // There is no current priority if an earlier attempt has ended it and then failed.
      const currentEnd = holder?.prioritisation?.endsAt ?? request.prioritisationEndTime;
      const durationInMinutes = getDevicePriorityDuration(hours, currentEnd);
      const device = hub.findDeviceByMacAddress(reference);
      return {
        reference,
        durationInMinutes,
        endsAt: addMinutes(new Date(), durationInMinutes).toISOString(),
        isPaused: device?.isPaused ?? request.isPausedDevice,
        // Does not compare the end with the phone's clock, which may be wrong.
        hasPriority: !!device?.prioritisation,
        isExtension,
      };
    },
    /**
     * A paused device is woken first. The platform cannot extend a priority, so the current one is
     * ended first, if the platform still has one.
     */
    async send({ durationInMinutes, isPaused, hasPriority }) {
      if (isPaused) await unpause.mutateAsync({ id: reference });
      if (isExtendingPrioritisation && hasPriority) await unprioritise.mutateAsync({ reference });
      const { broadband } = await prioritise.mutateAsync({ reference, durationInMinutes });
      return broadband?.wirelessInternetHub?.devices?.prioritise?.prioritisation?.endsAt ?? '';
    },
    isMade(hub, sent) {
      const { prioritisation } = hub.findDeviceByMacAddress(sent.reference) ?? {};
      const storedEnd = parseISO(prioritisation?.endsAt ?? '');
      // Customers can sign in if their phone's clock is up to ten minutes wrong. An older priority ends
      // at least an hour earlier.
      return Math.abs(differenceInMinutes(storedEnd, parseISO(sent.endsAt))) <= 10;
    },
    onSuccess: [
      () => dispatch(actions.setPrioritisedDevice(reference)),
      ({ navigation, data, sent }) => {
        // The app may also have found out that the priority itself was given before a restart. The
        // customer still has to choose by how much to extend it.
        if (isExtendingPrioritisation && !sent?.isExtension) return;
        showOutcome(
          navigation,
          ScreenNames.CORV_DEVICE_PRIORITISATION_SUCCESS,
          {
            deviceName,
            isExtendingPrioritisation,
            prioritisedUntil: data ?? sent?.endsAt ?? '',
          },
          devicePrioritisation.prioritised(deviceName),
        );
      },
    ],
  });

  return {
    send: () => change.mutate({ hours: request.duration, isExtension: isExtendingPrioritisation }),
    isPending: change.isPending,
  };
}
