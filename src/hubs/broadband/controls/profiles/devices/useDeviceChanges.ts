import type { Device, Hub } from 'hubs/broadband/network/model';
import { useState } from 'react';
import { type DeviceChange, isOutstanding, updateSelectedDevices } from './deviceChanges';

/** What has been ticked and unticked for a profile, and is not saved yet. */
export function useDeviceChanges(profile: string, hub?: Hub) {
  const [held, setHeld] = useState<readonly DeviceChange[]>([]);
  const changes = held.filter((change) => isOutstanding(change, profile, hub));
  if (changes.length < held.length) setHeld(changes);

  return {
    changes,
    isTicked: (device: Device) =>
      changes.find(({ reference }) => reference === device.reference)?.selected ??
      device.isAssignedToGroup(profile),
    onChange: (selected: boolean, reference: string) =>
      setHeld((now) => updateSelectedDevices(now, { reference, selected })),
  };
}
