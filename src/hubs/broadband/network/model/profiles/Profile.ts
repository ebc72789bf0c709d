import { BroadbandIconType } from 'core/gateway/schema';
import { decodeCorvUnicodeString } from 'helpers/text';
import { Pause } from '../Pause';
import type { GroupRecord, IconRecord } from '../records';
import { Schedules } from '../schedules/Schedules';
import type { Status } from '../status';

/** The devices of one person in the home. The platform calls this a device group. */
export class Profile {
  readonly pause: Pause;
  readonly reference: string;
  /** As the platform sends it, with escaped characters. Show customers `displayName` instead. */
  readonly name: string;
  readonly schedules: Schedules;
  readonly icon: IconRecord;

  constructor(record: GroupRecord) {
    this.pause = new Pause(record.pause);
    this.reference = record.reference ?? '';
    this.name = record.name ?? '';
    this.schedules = new Schedules(record.schedules);
    this.icon = record.icon ?? { reference: BroadbandIconType.GroupAvatar_3 };
  }

  get displayName() {
    return decodeCorvUnicodeString(this.name);
  }

  get isPaused() {
    return this.pause.isPaused;
  }

  get isIndefinitelyPaused() {
    return this.isPaused && !this.pause.hasEnd;
  }

  get isDowntimeActive() {
    return this.pause.isDowntime;
  }

  get isPausedOrDowntime() {
    return this.pause.isPausedOrDowntime;
  }

  get activeDowntime() {
    return this.isDowntimeActive ? this.schedules.activeDowntime : undefined;
  }

  get status() {
    if (this.isDowntimeActive) return 'downtime';
    return this.isPaused ? 'paused' : undefined;
  }

  /** The status dot on the avatar. Undefined unless the profile is paused or in downtime. */
  get dotStatus(): Status | undefined {
    return this.status && `${this.status}-online`;
  }
}
