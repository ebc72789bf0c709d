import { failures } from 'config/copy/homeWifi/errors';
import { groups } from 'config/copy/homeWifi/profiles';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { steps, useNetworkChange } from 'hubs/broadband/network/changes';
import { type DeviceChange, isOutstanding } from './deviceChanges';

export function useEditAssignedDevices(reference: string) {
  const add = useAddDeviceToProfileMutation();
  const remove = useRemoveDevicesFromProfileMutation();

  return useNetworkChange({
    name: `devices of ${reference}`,
    failure: failures.editProfileDevices,
    /** If adding fails, nothing is removed. If removing fails, the added devices stay. */
    async send(changes: readonly DeviceChange[]) {
      const referencesOf = (isTicked: boolean) =>
        changes.filter(({ selected }) => selected === isTicked).map((change) => change.reference);
      const [added, removed] = [referencesOf(true), referencesOf(false)];

      if (added.length > 0) await add.mutateAsync({ reference, deviceReferences: added });
      if (removed.length > 0) await remove.mutateAsync({ reference, deviceReferences: removed });
    },
    isMade: (hub, changes) => !changes.some((change) => isOutstanding(change, reference, hub)),
    onSuccess: [
      steps.refetchHub,
      steps.goBack,
      steps.trackSuccess(sections.manageDeviceProfileUpdated),
      steps.toast(groups.manageDevices.successToastMessage),
    ],
  });
}
