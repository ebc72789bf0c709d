import { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import type { CorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { isDefined } from 'helpers/values';
import { getAllDevices } from './profiles/Groups';
import type { DeviceRecord, Maybe } from './records';

type Threat = { isThreatResolved?: Maybe<boolean> };

/** Returns the threats of all devices, including resolved ones. */
const filterActiveThreats = (devices: DeviceRecord[]): Threat[] =>
  devices.flatMap(({ threats }) => threats ?? []).filter(isDefined);

/** Whether advanced security is on, and which threats it has found. */
export class AdvancedSecurity {
  readonly status: Status;
  readonly threats: Threat[];

  constructor({ broadband }: CorvAdvancedSecurityQuery) {
    this.status = broadband?.advancedSecurity?.status ?? Status.Disabled;
    this.threats = filterActiveThreats(getAllDevices(broadband?.wirelessInternetHub));
  }

  get activeThreatsCount() {
    return this.threats.filter(({ isThreatResolved }) => !isThreatResolved).length;
  }

  get isSecurityEnabled() {
    return this.status === Status.EnablementStarted || this.status === Status.Enabled;
  }
}

export const selectAdvancedSecurity = (response: Maybe<CorvAdvancedSecurityQuery>) =>
  response ? new AdvancedSecurity(response) : null;
