import type { UserProfileQuery } from 'core/operations/userProfile.generated';
import {
  CAN_ACCESS_KOVA,
  CAN_ACCESS_KOVA_OVERRIDE,
  CAN_ADD_REMOVE_RESTORE_ADD_ONS,
  CAN_SIGN_CCA,
  hasPermission,
} from 'helpers/permissions';

/** What the profile says the customer may do. Nothing, when that part of the answer has failed. */
export function readAppPermissions({ identity }: Pick<UserProfileQuery, 'identity'>) {
  const permissions = identity?.permissions;
  if (!permissions) return undefined;
  return {
    canAccessApp: hasPermission(permissions, CAN_ACCESS_KOVA),
    canAccessAppOverride: hasPermission(permissions, CAN_ACCESS_KOVA_OVERRIDE),
    canSignCCA: hasPermission(permissions, CAN_SIGN_CCA),
    canAddRemoveRestoreAddOns: hasPermission(permissions, CAN_ADD_REMOVE_RESTORE_ADD_ONS),
    additionalPermissions: permissions.map(({ id, authorised }) => ({ id, authorised })),
    isGuest: identity.roles?.includes('guest') ?? false,
  };
}
