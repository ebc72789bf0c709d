import { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import type { CorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { isDefined } from 'helpers/values';
import type { List, Maybe } from './records';

type Threat = { isThreatResolved?: Maybe<boolean> };

/** The threats of all devices, resolved or not. */
const filterActiveThreats = (devices: Maybe<List<{ threats?: Maybe<List<Threat>> }>>) =>
  (devices ?? []).flatMap((device) => device?.threats ?? []).filter(isDefined);

/** Whether the home network is guarded, and what the guard has found. */
export class AdvancedSecurity {
  readonly status: Status;
  readonly threats: Threat[];

  constructor({ broadband }: CorvAdvancedSecurityQuery) {
    this.status = broadband?.advancedSecurity?.status ?? Status.Disabled;
    this.threats = filterActiveThreats(broadband?.wirelessInternetHub?.devices);
  }

  get activeThreatsCount() {
    return this.threats.filter(({ isThreatResolved }) => !isThreatResolved).length;
  }

  get isSecurityEnabled() {
    return this.status === Status.EnablementStarted || this.status === Status.Enabled;
  }
}

export const selectAdvancedSecurity = (answer: Maybe<CorvAdvancedSecurityQuery>) =>
  answer ? new AdvancedSecurity(answer) : null;
