import { usePrioritiseDeviceMutation } from 'core/operations/homeWifi/prioritiseDevice.generated';
import { useUnpauseDeviceMutation } from 'core/operations/homeWifi/unpauseDevice.generated';
import { useUnprioritiseDeviceMutation } from 'core/operations/homeWifi/unprioritiseDevice.generated';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { useRef } from 'react';
import { steps, useNetworkChange } from '../../../network/changes';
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

const refreshHub = steps.inBackground(steps.refetchHub);

/**
 * Prioritises a device. If necessary, it first wakes the device and ends the device's current
 * priority.
 */
export function usePrioritiseDevice(request: PriorityRequest) {
  const { deviceMacAddress: reference, deviceName, isExtendingPrioritisation } = request;
  const dispatch = useAppDispatch();

  const unpause = useNetworkChange(useUnpauseDeviceMutation, { onSuccess: [refreshHub] });
  const unprioritise = useNetworkChange(useUnprioritiseDeviceMutation, { onSuccess: [refreshHub] });
  const prioritise = useNetworkChange(usePrioritiseDeviceMutation, {
    onSuccess: [
      () => dispatch(actions.setPrioritisedDevice(reference)),
      refreshHub,
      ({ navigation, data }) =>
        showOutcome(navigation, ScreenNames.CORV_DEVICE_PRIORITISATION_SUCCESS, {
          deviceName,
          isExtendingPrioritisation,
          prioritisedUntil:
            data.broadband?.wirelessInternetHub?.devices?.prioritise?.prioritisation?.endsAt ?? '',
        }),
    ],
  });

  async function sendInTurn() {
    if (request.isPausedDevice) await unpause.mutateAsync({ id: reference });
    if (isExtendingPrioritisation) await unprioritise.mutateAsync({ reference });
    const durationInMinutes = getDevicePriorityDuration(
      request.duration,
      request.prioritisationEndTime,
    );
    await prioritise.mutateAsync({ reference, durationInMinutes });
  }

  // Ignores the second press of a double press, which can arrive before the spinner covers the
  // screen.
  const isSending = useRef(false);
  async function send() {
    if (isSending.current) return;
    isSending.current = true;
    // The mutation that failed has already shown an alert.
    await sendInTurn().catch(noop);
    isSending.current = false;
  }

  return {
    send,
    isPending: unpause.isPending || unprioritise.isPending || prioritise.isPending,
  };
}
