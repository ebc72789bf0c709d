import { failures } from 'config/copy/homeWifi/errors';
import { groups } from 'config/copy/homeWifi/profiles';
import { isResultUnknown } from 'core/gateway/failures';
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
    /**
     * If adding fails, nothing is removed. If only the response to adding is lost, removing goes on,
     * because `isMade` then checks both.
     */
    async send(changes: readonly DeviceChange[]) {
      const referencesOf = (isTicked: boolean) =>
        changes.filter(({ selected }) => selected === isTicked).map((change) => change.reference);
      const [added, removed] = [referencesOf(true), referencesOf(false)];

      let lost: unknown;
      if (added.length > 0) {
        await add.mutateAsync({ reference, deviceReferences: added }).catch((failure) => {
          if (!isResultUnknown(failure)) throw failure;
          lost = failure;
        });
      }
      if (removed.length > 0) await remove.mutateAsync({ reference, deviceReferences: removed });
      if (lost) throw lost;
    },
    isMade: (hub, changes) => !changes.some((change) => isOutstanding(change, reference, hub)),
    onSuccess: [
      steps.goBack,
      steps.trackSuccess(sections.manageDeviceProfileUpdated),
      steps.toast(groups.manageDevices.successToastMessage),
    ],
  });
}
