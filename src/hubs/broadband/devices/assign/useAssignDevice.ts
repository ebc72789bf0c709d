import { assignDevice } from 'config/copy/homeWifi/devices';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { steps, useNetworkChange } from '../../network/changes';
import { unassignedProfileOption } from './profileOptions';

/** A device as it was when the choice opened. */
export type DeviceToAssign = { reference: string; group?: { reference: string } };

const nobody = unassignedProfileOption.value;

const onSuccess = [
  steps.refetchHub,
  steps.goBack,
  steps.toast(assignDevice.successToastMessage),
  steps.trackSuccess(sections.assignDeviceToProfile),
];

/** Holds whose device it is to be, and tells the platform. */
export function useAssignDevice(device?: DeviceToAssign) {
  const add = useNetworkChange(useAddDeviceToProfileMutation, { onSuccess });
  const remove = useNetworkChange(useRemoveDevicesFromProfileMutation, { onSuccess });
  const current = device?.group?.reference || nobody;
  const [selected, select] = useState(current);

  function handleAssignDevice() {
    const deviceReferences = device ? [device.reference] : [];
    // A device has one profile at most, so a move needs no removal.
    if (selected === nobody) remove.mutate({ reference: current, deviceReferences });
    else add.mutate({ reference: selected, deviceReferences });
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
