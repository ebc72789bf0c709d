import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { addMinutes } from 'date-fns/addMinutes';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';
import { ScreenNames } from 'helpers/screens';
import { useRef } from 'react';
import { steps, useFetchHub, useFreshChange } from '../../../network/changes';
import { getDevicePriorityDuration } from '../durations';
import { showOutcome } from '../outcome/showOutcome';
import { useSendPriority } from './useSendPriority';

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
  const end = useRef(new Date());

  const change = useFreshChange(useSendPriority, {
    fetch: useFetchHub(),
    apply(hub, hours: number, lastHours = 0) {
      const holder = hub?.prioritisedDevice;
      const isOwn = holder?.connection.macAddress === reference;
      if (holder && !(isOwn && (isExtendingPrioritisation || lastHours))) {
        throw new steps.OutdatedChange(devicePrioritisation.alreadyTaken);
      }
      // There is no current priority if an earlier attempt has ended it and then failed.
      const currentEnd = holder?.prioritisation?.endsAt ?? request.prioritisationEndTime;
      const durationInMinutes = getDevicePriorityDuration(hours - lastHours, currentEnd);
      end.current = addMinutes(new Date(), durationInMinutes);
      return {
        reference,
        durationInMinutes,
        isPaused: hub?.findDeviceByMacAddress(reference)?.isPaused ?? request.isPausedDevice,
        isExtending: isExtendingPrioritisation,
      };
    },
    isMade(hub) {
      const device = hub?.findDeviceByMacAddress(reference);
      const storedEnd = parseISO(device?.prioritisation?.endsAt ?? '');
      return Math.abs(differenceInMinutes(storedEnd, end.current)) <= 1;
    },
    onSuccess: [
      () => dispatch(actions.setPrioritisedDevice(reference)),
      steps.inBackground(steps.refetchHub),
      ({ navigation, data }) =>
        showOutcome(navigation, ScreenNames.CORV_DEVICE_PRIORITISATION_SUCCESS, {
          deviceName,
          isExtendingPrioritisation,
          prioritisedUntil: data
            ? (data.broadband?.wirelessInternetHub?.devices?.prioritise?.prioritisation?.endsAt ??
              '')
            : end.current.toISOString(),
        }),
    ],
  });

  return { send: () => change.mutate(request.duration), isPending: change.isPending };
}
