import { assignDevice } from 'config/copy/homeWifi/devices';
import { failures } from 'config/copy/homeWifi/errors';
import { useAddDeviceToProfileMutation } from 'core/operations/homeWifi/addDeviceToProfile.generated';
import { useRemoveDevicesFromProfileMutation } from 'core/operations/homeWifi/removeDevicesFromProfile.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { getLeaveAlert, steps, useNetworkChange } from '../../network/changes';
import type { Hub } from '../../network/model';
import { useCorvContext } from '../../network/provider';
import { unassignedProfileOption } from './profileOptions';

const exitAlert = `${ScreenNames.CORV_ASSIGN_DEVICE_MODAL}.alert`;
const nobody = unassignedProfileOption.value;

/** Holds the selected profile of a device and saves it. */
export function useAssignDevice(reference = '') {
  const { hub } = useCorvContext();
  const add = useAddDeviceToProfileMutation();
  const remove = useRemoveDevicesFromProfileMutation();
  const getProfile = (latest?: Hub | null) =>
    latest?.findDeviceBy(reference)?.group?.reference || nobody;

  const assign = useNetworkChange({
    name: `profile of ${reference}`,
    failure: failures.assignDevice,
    // Another phone may have moved the device since the screen was opened.
    apply(latest: Hub, to: string) {
      const from = getProfile(latest);
      return from === to ? undefined : { from, to };
    },
    // A device belongs to at most one profile, so adding it to a profile also removes it from the
    // previous one.
    send: ({ from, to }): Promise<unknown> =>
      to === nobody
        ? remove.mutateAsync({ reference: from, deviceReferences: [reference] })
        : add.mutateAsync({ reference: to, deviceReferences: [reference] }),
    isMade: (latest, { to }) => getProfile(latest) === to,
    onSuccess: [
      steps.goBack,
      steps.toast(assignDevice.successToastMessage),
      steps.trackSuccess(sections.assignDeviceToProfile),
    ],
  });

  const current = getProfile(hub);
  const [chosen, select] = useState<string>();
  const selected = chosen ?? current;

  return {
    selected,
    select,
    isChanged: selected !== current,
    // Stays true until the hub has been refetched after saving. Do not use the query's own fetching
    // state, because every background refetch would then cover the screen.
    isSaving: assign.isPending,
    leaveAlert: selected === current ? undefined : getLeaveAlert(exitAlert, assign),
    handleAssignDevice: () => assign.mutate(selected),
  };
}
