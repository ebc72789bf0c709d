import { assignDevice } from 'config/copy/homeWifi/devices';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { steps, useNetworkChange } from '../../changes';
import { useCorvContext } from '../../provider';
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
  const { corvQuery } = useCorvContext();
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
    isSaving: add.isPending || remove.isPending || corvQuery.isRefetching,
    handleAssignDevice,
  };
}
