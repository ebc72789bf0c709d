import { buildSettings } from 'platform/buildSettings';

/**
 * Returns the phone that a browser simulates, if any. Developers can change it while the app runs.
 */
export function getSimulatedPhone(): 'ios' | 'android' | undefined {
  const { SIMULATED_PHONE } = buildSettings;
  return SIMULATED_PHONE === 'ios' || SIMULATED_PHONE === 'android' ? SIMULATED_PHONE : undefined;
}
