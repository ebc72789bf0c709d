import { KovaRemoteConfig } from 'config/remote';
import { differenceInHours } from 'date-fns/differenceInHours';
import { parseISO } from 'date-fns/parseISO';
import { sections } from 'helpers/analyticsKeys';
import { type ScreenEntry, ScreenRegistry } from 'helpers/screens';
import type { Device } from '../../../network/model';

type Prioritised = Pick<Device, 'prioritisation' | 'isWiredConnection' | 'isOnline'>;

type Variant = {
  /** The key of the content section that explains why the priority cannot be extended. */
  contentType?: string;
  entry: ScreenEntry;
  section: string;
};

export const extendable: Variant = {
  entry: ScreenRegistry.CORV_MANAGE_DEVICE_PRIORITISATION,
  section: sections.manageDevicePrioritisation,
};
const nearMaximum: Variant = {
  contentType: 'over7hours',
  entry: ScreenRegistry.CORV_MANAGE_DEVICE_PRIORITISATION_OVER_7_HOURS,
  section: sections.managePrioritisation7HoursExtension,
};
const wired: Variant = {
  contentType: 'wiredConnection',
  entry: ScreenRegistry.CORV_MANAGE_DEVICE_PRIORITISATION_WIRED_CONNECTION,
  section: sections.managePrioritisationWiredDeviceConnection,
};
const offline: Variant = {
  contentType: 'offline',
  entry: ScreenRegistry.CORV_MANAGE_DEVICE_PRIORITISATION_OFFLINE_DEVICE,
  section: sections.managePrioritisationDeviceCurrentlyOffline,
};

/** Returns the variant of the screen that suits the device. The first match wins. */
export function decideManageVariant(device?: Prioritised, now = new Date()) {
  const hoursLeft = differenceInHours(parseISO(device?.prioritisation?.endsAt ?? ''), now);
  if (hoursLeft >= KovaRemoteConfig.CORVANE_MAX_PRIORITISED_DURATION_IN_HOURS - 1)
    return nearMaximum;
  if (device?.isWiredConnection) return wired;
  return device?.isOnline ? extendable : offline;
}
