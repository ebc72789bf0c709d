import { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import type { AdvancedSecurity } from '../../network/model/AdvancedSecurity';

/** Returns the key of the CMS section that describes the state. */
export function getSecurityState(security?: AdvancedSecurity | null) {
  if (security?.status === Status.EnablementStarted) return 'activating';
  if (security?.status === Status.DisablementStarted) return 'deactivating';
  if (security?.status !== Status.Enabled) return 'unactivated';
  if (security.activeThreatsCount === 0) return 'activated';
  return security.activeThreatsCount === 1 ? 'activeThreat' : 'activeThreats';
}

export type SecurityState = ReturnType<typeof getSecurityState>;
