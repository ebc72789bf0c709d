import type { DmzRecord, Maybe } from '../records';

/** "192.168.0.10" gives "10". */
export const getHostId = (ipAddress: string) => ipAddress.slice(ipAddress.lastIndexOf('.') + 1);

/** The one device that the hub's firewall does not shield. */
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
