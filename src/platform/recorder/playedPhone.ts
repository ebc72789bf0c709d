import { buildSettings } from 'platform/buildSettings';

/**
 * Returns the phone that a browser simulates, if any. Developers can change it while the app runs.
 */
export function getPlayedPhone(): 'ios' | 'android' | undefined {
  const { PLAYED_PHONE } = buildSettings;
  return PLAYED_PHONE === 'ios' || PLAYED_PHONE === 'android' ? PLAYED_PHONE : undefined;
}
