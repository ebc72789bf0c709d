import type { Device, Hub } from 'hubs/broadband/network/model';
import { useState } from 'react';
import { type DeviceChange, isOutstanding, updateSelectedDevices } from './deviceChanges';

/** Holds the devices that have been ticked or unticked for a profile, until they are saved. */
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
