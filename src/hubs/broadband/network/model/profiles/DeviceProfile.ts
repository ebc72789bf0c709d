import { groups } from 'config/copy/homeWifi/profiles';
import { Devices } from '../devices/Devices';
import type { DeviceRecord, GroupRecord } from '../records';
import { describeDowntime } from '../schedules/Schedule';
import { Profile } from './Profile';

export type GroupWithDevices = { group: GroupRecord; devices: DeviceRecord[] };

const texts = groups.groupDetails.details;

/** A profile with its devices. The `connectedTo` of these devices is not set. */
export class DeviceProfile extends Profile {
  readonly devices: Devices;

  constructor({ group, devices }: GroupWithDevices) {
    super(group);
    this.devices = new Devices(devices);
  }

  get hasDevices() {
    return this.devices.size > 0;
  }

  /** The number of devices that are online. */
  get connectedDevices() {
    return this.devices.onlineDevices.length;
  }

  /** A single device can be woken while its profile stays paused. */
  get isAnyAwake() {
    return this.devices.all.some((it) => it.isInternetActive && !it.isPausedOrDowntime);
  }

  /** Such as "2 devices connected". */
  get assignedDevices() {
    return this.hasDevices
      ? texts.devicesConnected(this.connectedDevices)
      : texts.noAssignedDevices;
  }

  get subtitle() {
    if (this.isPaused) return texts.paused(this.isAnyAwake);
    return this.activeDowntime ? describeDowntime(this.activeDowntime) : this.assignedDevices;
  }
}
