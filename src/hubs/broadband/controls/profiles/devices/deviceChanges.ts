import type { Hub } from 'hubs/broadband/network/model';

/** A device that has been ticked or unticked, but not saved yet. */
export type DeviceChange = { reference: string; selected: boolean };

/** Adds a change, or removes the earlier one if the same device is toggled back. */
export function updateSelectedDevices(changes: readonly DeviceChange[], change: DeviceChange) {
  const others = changes.filter(({ reference }) => reference !== change.reference);
  return others.length < changes.length ? others : [...changes, change];
}

/** False once the hub has stored the change, or if the hub no longer lists the device. */
export const isOutstanding = ({ reference, selected }: DeviceChange, profile: string, hub?: Hub) =>
  hub?.findDeviceBy(reference)?.isAssignedToGroup(profile) === !selected;

/**
 * Returns the key of the alert that must be confirmed before saving, or undefined if none is
 * needed. The first match wins.
 */
export function chooseSaveAlert(changes: readonly DeviceChange[], profile: string, hub?: Hub) {
  const isInOtherProfile = ({ reference, selected }: DeviceChange) =>
    selected && hub?.findDeviceBy(reference)?.isAssigned;
  if (changes.some(isInOtherProfile)) return 'reassignAlert';

  const removed = changes.filter(({ selected }) => !selected).length;
  const removesAll = removed > 0 && removed === hub?.getDevicesByGroupReference(profile).length;
  return removesAll ? 'removeAllDevice' : undefined;
}
