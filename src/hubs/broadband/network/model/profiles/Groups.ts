import { BaseCollection } from 'helpers/BaseCollection';
import { toCapsAndTrim } from 'helpers/text';
import { isDefined } from 'helpers/values';
import { type Order, sortByDowntime, sortByPause } from '../orders';
import type { GroupRecord, HubRecord, List, Maybe } from '../records';
import { DeviceProfile, type GroupWithDevices } from './DeviceProfile';
import type { Profile } from './Profile';

export const sortProfileByPause: Order<Profile> = sortByPause;
export const sortProfileByDowntime: Order<Profile> = sortByDowntime;

/** Returns the records of the devices connected to the hub, followed by those connected to pods. */
export const getAllDevices = (hub: Maybe<HubRecord>) =>
  [hub, ...(hub?.wirelessExtenders ?? [])]
    .flatMap((point) => point?.devices ?? [])
    .filter(isDefined);

export function getGroupsWithDevices(groups: Maybe<List<GroupRecord>>, hub: Maybe<HubRecord>) {
  const assigned = getAllDevices(hub).filter(({ group }) => group);
  return (groups ?? []).filter(isDefined).map((group) => ({
    group,
    devices: assigned.filter((device) => device.group?.reference === group.reference),
  }));
}

/** The profiles of a home. */
export class Groups extends BaseCollection<GroupWithDevices, DeviceProfile> {
  constructor(groups?: Maybe<List<GroupRecord>>, hub?: Maybe<HubRecord>) {
    super(DeviceProfile, getGroupsWithDevices(groups, hub));
  }

  /** Order: paused, in downtime, then the others in their original order. */
  static sortProfilesByStatus<T extends Profile>(list: readonly T[]) {
    return [
      ...Groups.sortProfilesByPause(list),
      ...Groups.sortProfilesByDowntime(list),
      ...list.filter((profile) => !profile.isPausedOrDowntime),
    ];
  }

  /** Returns only the paused profiles. */
  static sortProfilesByPause<T extends Profile>(list: readonly T[]) {
    return list.filter((profile) => profile.isPaused).sort(sortProfileByPause);
  }

  /** Returns only the profiles in downtime. */
  static sortProfilesByDowntime<T extends Profile>(list: readonly T[]) {
    return list.filter((profile) => profile.isDowntimeActive).sort(sortProfileByDowntime);
  }

  findProfileBy(reference: Maybe<string>) {
    return this.all.find((profile) => profile.reference === reference);
  }

  isExistingGroupName(name: string) {
    return this.all.some((profile) => toCapsAndTrim(profile.displayName) === toCapsAndTrim(name));
  }

  getDevicesBy(reference: Maybe<string>) {
    return this.findProfileBy(reference)?.devices;
  }

  getSchedulesBy(reference: Maybe<string>) {
    return this.findProfileBy(reference)?.schedules;
  }
}
