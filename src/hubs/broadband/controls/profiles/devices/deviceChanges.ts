import type { Hub } from 'hubs/broadband/network/model';

/** A device whose box differs from what the hub holds. */
export type DeviceChange = { reference: string; selected: boolean };

/** A second change to a device takes the first one back. */
export function updateSelectedDevices(changes: readonly DeviceChange[], change: DeviceChange) {
  const others = changes.filter(({ reference }) => reference !== change.reference);
  return others.length < changes.length ? others : [...changes, change];
}

/** It is not once the hub holds it, or no longer knows the device. */
export const isOutstanding = ({ reference, selected }: DeviceChange, profile: string, hub?: Hub) =>
  hub?.findDeviceBy(reference)?.isAssignedToGroup(profile) === !selected;

/** What is left to change until the profile has these devices and no others. */
export const findOutstanding = (wanted: readonly string[], profile: string, hub: Hub) =>
  hub.allDevices
    .map(({ reference }) => ({ reference, selected: wanted.includes(reference) }))
    .filter((change) => isOutstanding(change, profile, hub));

/** The alert that asks before the changes are saved, if any. The first rule that holds wins. */
export function chooseSaveAlert(changes: readonly DeviceChange[], profile: string, hub?: Hub) {
  const isInOtherProfile = ({ reference, selected }: DeviceChange) =>
    selected && hub?.findDeviceBy(reference)?.isAssigned;
  if (changes.some(isInOtherProfile)) return 'reassignAlert';

  const removed = changes.filter(({ selected }) => !selected).length;
  const removesAll = removed > 0 && removed === hub?.getDevicesByGroupReference(profile).length;
  return removesAll ? 'removeAllDevice' : undefined;
}
