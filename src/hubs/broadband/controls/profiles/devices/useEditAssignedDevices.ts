import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { groups } from 'config/copy/homeWifi/profiles';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import { type DeviceChange, isOutstanding } from './deviceChanges';

type Variables = { reference: string; changes: readonly DeviceChange[] };

const getKey = () => ['editAssignedDevices'];

/**
 * Combines adding and removing devices into one mutation. If adding fails, nothing is removed. If
 * removing fails, the added devices stay.
 */
export function useAddThenRemove(options?: UseMutationOptions<void, unknown, Variables>) {
  const add = useAddDeviceToProfileMutation();
  const remove = useRemoveDevicesFromProfileMutation();

  return useMutation({
    ...options,
    mutationKey: getKey(),
    // By default, the mutation would pause while the phone is offline. With "always" it runs, so
    // that its two requests can fail immediately.
    networkMode: 'always',
    async mutationFn({ reference, changes }) {
      const referencesOf = (isTicked: boolean) =>
        changes.filter(({ selected }) => selected === isTicked).map((change) => change.reference);
      const [added, removed] = [referencesOf(true), referencesOf(false)];

      if (added.length > 0) await add.mutateAsync({ reference, deviceReferences: added });
      if (removed.length > 0) await remove.mutateAsync({ reference, deviceReferences: removed });
    },
  });
}
useAddThenRemove.getKey = getKey;

export const useEditAssignedDevices = () =>
  useNetworkChange(useAddThenRemove, {
    isMade: (hub, { reference, changes }) =>
      !changes.some((change) => isOutstanding(change, reference, hub)),
    onSuccess: [
      steps.refetchHub,
      steps.goBack,
      steps.trackSuccess(sections.manageDeviceProfileUpdated),
      steps.toast(groups.manageDevices.successToastMessage),
    ],
  });
