import { groups } from 'config/copy/homeWifi/profiles';
import { Devices } from '../devices/Devices';
import type { DeviceRecord, GroupRecord } from '../records';
import { describeDowntime } from '../schedules/Schedule';
import { Profile } from './Profile';

export type GroupWithDevices = { group: GroupRecord; devices: DeviceRecord[] };

const texts = groups.groupDetails.details;

/** A profile that knows its devices. They do not know what they are connected to. */
export class DeviceProfile extends Profile {
  readonly devices: Devices;

  constructor({ group, devices }: GroupWithDevices) {
    super(group);
    this.devices = new Devices(devices);
  }

  get hasDevices() {
    return this.devices.size > 0;
  }

  /** How many are online. */
  get connectedDevices() {
    return this.devices.onlineDevices.length;
  }

  /** "2 devices connected" */
  get assignedDevices() {
    return this.hasDevices
      ? texts.devicesConnected(this.connectedDevices)
      : texts.noAssignedDevices;
  }

  get subtitle() {
    if (this.isPaused) return texts.paused;
    return this.activeDowntime ? describeDowntime(this.activeDowntime) : this.assignedDevices;
  }
}
