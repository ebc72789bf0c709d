export const CAN_ACCESS_KOVA = 'CAN_ACCESS_KOVA';
export const CAN_ACCESS_KOVA_OVERRIDE = 'CAN_ACCESS_KOVA_OVERRIDE';
export const CAN_ACCESS_KOVA_TV_SCREEN = 'CAN_ACCESS_KOVA_TV_SCREEN';
export const CAN_ACCESS_KOVA_BB_SCREEN = 'CAN_ACCESS_KOVA_BB_SCREEN';
export const CAN_ADD_REMOVE_RESTORE_ADD_ONS = 'CAN_ADD_REMOVE_RESTORE_ADD_ONS';
export const CAN_SIGN_CCA = 'SIGN_CCA';
export const VIEW_BILL = 'VIEW_BILL';
export const CAN_ROLL_STASHPOT = 'CAN_ROLL_STASHPOT';

export type Permission = { id?: string | null; authorised?: unknown };

/** True if the list contains the permission. The identity service may list it twice. */
export const hasPermission = (
  permissions: readonly (Permission | null | undefined)[] | null | undefined,
  id: string,
): boolean => permissions?.some((entry) => entry?.id === id && entry.authorised === true) ?? false;
