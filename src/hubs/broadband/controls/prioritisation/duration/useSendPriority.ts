import { type UseMutationOptions, useMutation } from 'core/gateway/homeWifiHooks';
import {
  type PrioritiseDeviceMutation,
  usePrioritiseDeviceMutation,
} from 'core/operations/homeWifi/prioritiseDevice.generated';
import { useUnpauseDeviceMutation } from 'core/operations/homeWifi/unpauseDevice.generated';
import { useUnprioritiseDeviceMutation } from 'core/operations/homeWifi/unprioritiseDevice.generated';

type Variables = {
  reference: string;
  durationInMinutes: number;
  isPaused: boolean;
  isExtending: boolean;
};

const getKey = () => ['sendPriority'];

/**
 * Combines the up to three requests that prioritise a device into one mutation. A paused device is
 * woken first. The platform cannot extend a priority, so the current one is ended.
 */
export function useSendPriority(
  options?: UseMutationOptions<PrioritiseDeviceMutation, unknown, Variables>,
) {
  const unpause = useUnpauseDeviceMutation();
  const unprioritise = useUnprioritiseDeviceMutation();
  const prioritise = usePrioritiseDeviceMutation();

  return useMutation({
    ...options,
    mutationKey: getKey(),
    async mutationFn({ reference, durationInMinutes, isPaused, isExtending }) {
      if (isPaused) await unpause.mutateAsync({ id: reference });
      if (isExtending) await unprioritise.mutateAsync({ reference });
      return prioritise.mutateAsync({ reference, durationInMinutes });
    },
  });
}
useSendPriority.getKey = getKey;
