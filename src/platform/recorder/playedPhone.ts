import { buildSettings } from 'platform/buildSettings';
import { device } from 'platform/device';

export type Phone = 'ios' | 'android';

/** The phone that the recorders play where there is none. Developers change it while the app runs. */
export function getPlayedPhone(): Phone | undefined {
  const { PLAYED_PHONE } = buildSettings;
  return PLAYED_PHONE === 'ios' || PLAYED_PHONE === 'android' ? PLAYED_PHONE : undefined;
}

/** Whose rules hold: those of the phone itself, or of the one that a browser plays. */
export const getPhone = (): Phone | undefined =>
  device.os === 'web' ? getPlayedPhone() : device.os;
