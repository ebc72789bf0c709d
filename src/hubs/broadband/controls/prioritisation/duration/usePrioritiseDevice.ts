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
  /** In hours; 0 while none is chosen. */
  duration: number;
  isPausedDevice: boolean;
  isExtendingPrioritisation: boolean;
  prioritisationEndTime?: string;
};

const refreshHub = steps.inBackground(steps.refetchHub);

/** Wakes the device and ends its running priority where that is needed, then puts it first. */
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

  // The second half of a double press can arrive before the screen has been covered.
  const isSending = useRef(false);
  async function send() {
    if (isSending.current) return;
    isSending.current = true;
    // The step that has failed has shown its alert.
    await sendInTurn().catch(noop);
    isSending.current = false;
  }

  return {
    send,
    isPending: unpause.isPending || unprioritise.isPending || prioritise.isPending,
  };
}
