import type { UserProfileQuery } from 'core/operations/userProfile.generated';
import {
  CAN_ACCESS_KOVA,
  CAN_ACCESS_KOVA_OVERRIDE,
  CAN_ADD_REMOVE_RESTORE_ADD_ONS,
  CAN_SIGN_CCA,
  hasPermission,
} from 'helpers/permissions';

/**
 * Returns the app permissions from the customer's profile, or undefined if that part of the
 * response failed. Null means that the gateway has refused the list, so there are no permissions.
 */
export function readAppPermissions({ identity }: Partial<UserProfileQuery>) {
  const answer = identity === null ? null : identity?.permissions;
  if (answer === undefined) return undefined;
  const permissions = answer ?? [];
  return {
    canAccessApp: hasPermission(permissions, CAN_ACCESS_KOVA),
    canAccessAppOverride: hasPermission(permissions, CAN_ACCESS_KOVA_OVERRIDE),
    canSignCCA: hasPermission(permissions, CAN_SIGN_CCA),
    canAddRemoveRestoreAddOns: hasPermission(permissions, CAN_ADD_REMOVE_RESTORE_ADD_ONS),
    additionalPermissions: permissions.map(({ id, authorised }) => ({ id, authorised })),
    isGuest: identity?.roles?.includes('guest') ?? false,
  };
}
