import { androidPermissions } from 'platform/androidPermissions';
import type { Permission } from 'platform/androidPermissions/port';
import { logFailure } from './logFailure';

/**
 * Returns true if any of the permissions is granted. Asks only if none is. A failure counts as a
 * refusal.
 */
async function requestAny(name: string, permissions: Permission[]) {
  for (const permission of permissions) {
    const isGranted = await androidPermissions
      .isGranted(permission)
      .catch(logFailure(`Error checking ${permission} permission`));
    if (isGranted !== false) return isGranted ?? false;
  }
  const granted = await androidPermissions
    .request(permissions)
    .catch(logFailure(`Error requesting ${name}`));
  return Boolean(granted?.length);
}

const PHONE_STATE = 'android.permission.READ_PHONE_STATE';

export const requestReadPhoneStatePermission = () =>
  requestAny(`${PHONE_STATE} permission`, [PHONE_STATE]);

export const requestLocationPermissions = () =>
  requestAny('Location permissions', [
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ]);
