import { assignDevice } from 'config/copy/homeWifi/devices';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import {
  getLeaveAlert,
  steps,
  useFetchHub,
  useFreshChange,
  useNetworkChange,
} from '../../network/changes';
import { useCorvContext } from '../../network/provider';
import { unassignedProfileOption } from './profileOptions';

const exitAlert = `${ScreenNames.CORV_ASSIGN_DEVICE_MODAL}.alert`;
const nobody = unassignedProfileOption.value;

const onSuccess = [
  steps.refetchHub,
  steps.goBack,
  steps.toast(assignDevice.successToastMessage),
  steps.trackSuccess(sections.assignDeviceToProfile),
];

/** Holds the selected profile of a device and saves it. */
export function useAssignDevice(reference = '') {
  const { hub } = useCorvContext();
  const add = useNetworkChange(useAddDeviceToProfileMutation, {
    isMade: (latest, profile) =>
      !!latest.findDeviceBy(reference)?.isAssignedToGroup(profile.reference),
    onSuccess,
  });
  const remove = useFreshChange(useRemoveDevicesFromProfileMutation, {
    fetch: useFetchHub(),
    // Uses the device's current profile on the hub, because another phone may have moved the
    // device. Removing the device from its previous profile would then have no effect.
    apply(latest, device: string) {
      const profile = latest?.findDeviceBy(device)?.group;
      return profile && { reference: profile.reference, deviceReferences: [device] };
    },
    isMade: (latest) => latest?.findDeviceBy(reference)?.isAssigned === false,
    onSuccess,
  });

  const current = hub?.findDeviceBy(reference)?.group?.reference || nobody;
  const [chosen, select] = useState<string>();
  const selected = chosen ?? current;

  function handleAssignDevice() {
    // A device belongs to at most one profile, so adding it to a profile also removes it from the
    // previous one.
    if (selected === nobody) remove.mutate(reference);
    else add.mutate({ reference: selected, deviceReferences: [reference] });
  }

  return {
    selected,
    select,
    isChanged: selected !== current,
    // Stays true until the hub has been refetched after saving. Do not use the query's own fetching
    // state, because every background refetch would then cover the screen.
    isSaving: add.isPending || remove.isPending,
    leaveAlert: selected === current ? undefined : getLeaveAlert(exitAlert, add, remove),
    handleAssignDevice,
  };
}
