import { assignDevice } from 'config/copy/homeWifi/devices';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { steps, useFetchHub, useFreshChange, useNetworkChange } from '../../network/changes';
import { useCorvContext } from '../../network/provider';
import { unassignedProfileOption } from './profileOptions';

const nobody = unassignedProfileOption.value;

const onSuccess = [
  steps.refetchHub,
  steps.goBack,
  steps.toast(assignDevice.successToastMessage),
  steps.trackSuccess(sections.assignDeviceToProfile),
];

/** Holds whose device it is to be, and tells the platform. */
export function useAssignDevice(reference = '') {
  const { hub } = useCorvContext();
  const add = useNetworkChange(useAddDeviceToProfileMutation, { onSuccess });
  const remove = useFreshChange(useRemoveDevicesFromProfileMutation, {
    fetch: useFetchHub(),
    // Another phone may have moved the device, and a removal from its old profile changes nothing.
    apply(latest, device: string) {
      const profile = latest?.findDeviceBy(device)?.group;
      return profile && { reference: profile.reference, deviceReferences: [device] };
    },
    onSuccess,
  });

  const current = hub?.findDeviceBy(reference)?.group?.reference || nobody;
  const [chosen, select] = useState<string>();
  const selected = chosen ?? current;

  function handleAssignDevice() {
    // A device has one profile at most, so a move needs no removal.
    if (selected === nobody) remove.mutate(reference);
    else add.mutate({ reference: selected, deviceReferences: [reference] });
  }

  return {
    selected,
    select,
    isChanged: selected !== current,
    // Until the hub shows the change. Another refetch is no saving, and must not cover the screen.
    isSaving: add.isPending || remove.isPending,
    handleAssignDevice,
  };
}
