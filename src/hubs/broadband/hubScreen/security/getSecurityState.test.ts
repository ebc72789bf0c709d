import type { BroadbandAdvancedSecurityStatus as Status } from 'core/gateway/schema';
import { selectAdvancedSecurity } from '../../network/model/AdvancedSecurity';
import { getSecurityState, type SecurityState } from './getSecurityState';

/** For each device, the `isThreatResolved` flags of its threats. */
type Resolved = (boolean | null)[][];

test.each<[Status, Resolved, SecurityState, boolean]>([
  ['ENABLED', [[true], []], 'activated', true],
  ['ENABLED', [[true, true, false]], 'activeThreat', true],
  ['ENABLED', [[false], [null]], 'activeThreats', true],
  ['ENABLEMENT_STARTED', [[false]], 'activating', true],
  ['DISABLEMENT_STARTED', [], 'deactivating', false],
  ['DISABLEMENT_FAILED', [[false]], 'unactivated', false],
  ['ENABLEMENT_FAILED', [], 'unactivated', false],
])('the status %s with the threats %j gives %s', (status, resolved, state, isEnabled) => {
  const devices = resolved.map((flags) => ({
    threats: flags.map((isThreatResolved) => ({ isThreatResolved })),
  }));
  const security = selectAdvancedSecurity({
    broadband: {
      advancedSecurity: { status },
      wirelessInternetHub: { devices, wirelessExtenders: null },
    },
  });
  expect([getSecurityState(security), security?.isSecurityEnabled]).toEqual([state, isEnabled]);
});

test('counts as not activated without a response', () => {
  expect(getSecurityState(selectAdvancedSecurity(undefined))).toBe('unactivated');
});
