import { askAsSystem } from 'platform/simulation/askAsSystem';
import { recorder } from 'platform/simulation/recorder';
import type { AndroidPermissions, Permission } from './port';

export const granted = new Set<Permission>();

/** Simulates the dialogs in which Android asks for permissions. */
export const androidPermissions: AndroidPermissions = {
  isGranted: async (permission) => granted.has(permission),
  async request(permissions) {
    recorder.note('androidPermissions', 'request', permissions);
    const isAllowed = await askAsSystem(
      permissions.includes('android.permission.READ_PHONE_STATE')
        ? 'Allow My Orvo to make and manage phone calls?'
        : 'Allow My Orvo to access this device’s location?',
    );
    if (!isAllowed) return [];
    for (const permission of permissions) granted.add(permission);
    return permissions;
  },
};
