import { buildSettings } from 'platform/buildSettings';
import { device } from 'platform/device';

export type Phone = 'ios' | 'android';

/**
 * Returns the phone that a browser simulates, if any. Developers can change it while the app runs.
 */
export function getPlayedPhone(): Phone | undefined {
  const { PLAYED_PHONE } = buildSettings;
  return PLAYED_PHONE === 'ios' || PLAYED_PHONE === 'android' ? PLAYED_PHONE : undefined;
}

/** Returns the platform of the phone, or of the phone that a browser simulates. */
export const getPhone = (): Phone | undefined =>
  device.os === 'web' ? getPlayedPhone() : device.os;
