import type { DmzRecord, Maybe } from '../records';

/** Returns the last part of an IP address: "10" for "192.168.0.10". */
export const getHostId = (ipAddress: string) => ipAddress.slice(ipAddress.lastIndexOf('.') + 1);

/** The demilitarised zone: the one device that the hub's firewall does not protect. */
export class Dmz {
  readonly ipAddress: string;
  readonly isEnabled: boolean;

  constructor(record?: Maybe<DmzRecord>) {
    this.ipAddress = record?.ipAddress ?? '';
    this.isEnabled = record?.isEnabled ?? false;
  }

  get hostId() {
    return getHostId(this.ipAddress);
  }
}
