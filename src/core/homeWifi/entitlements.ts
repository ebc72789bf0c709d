import { createSelector } from '@reduxjs/toolkit';
import type { BroadbandEntitlement } from 'core/gateway/schema';
import type { RootState } from 'core/store';

/** A customer with any one of these entitlements has the Wi-Fi pack. */
export const wifiPackEntitlements: readonly BroadbandEntitlement[] = [
  'ACTION_ADVANCED_SECURITY_THREATS',
  'MANAGE_ACTIVE_TIME',
  'MANAGE_GROUPS',
  'MANAGE_PAUSE_DEVICE',
  'MANAGE_PAUSE_GROUP',
  'MANAGE_DOWNTIME_SCHEDULE',
  'TOGGLE_ADVANCED_SECURITY',
  'RENAME_DEVICE',
  'REMOVE_EXTENDER',
  'VIEW_ACTIVE_TIME_DETAILS',
  'VIEW_ADVANCED_SECURITY_THREATS',
  'VIEW_GROUPS',
  'VIEW_PAUSE_DEVICE',
];

export const mapCorvaneEntitlements = createSelector(
  [({ corvane }: RootState) => corvane.entitlements],
  (entitlements) => {
    const has = (entitlement: BroadbandEntitlement) => entitlements.includes(entitlement);
    return {
      canRenamePod: has('EXTENDER_MANAGEMENT'),
      canViewDevices: has('VIEW_DEVICES'),
      canForgetDevice: has('FORGET_DEVICE'),
      canRestartGateway: has('RESTART_GATEWAY'),
      canManageNetworks: has('MANAGE_NETWORKS'),
      canManageGroups: has('MANAGE_GROUPS'),
      canPauseDeviceGroup: has('MANAGE_PAUSE_GROUP'),
      canRenameDevice: has('RENAME_DEVICE'),
      canPauseDevice: has('MANAGE_PAUSE_DEVICE'),
      canMonitorNetworkActivity: has('VIEW_ACTIVE_TIME_DETAILS'),
      canViewThreats: has('VIEW_ADVANCED_SECURITY_THREATS'),
      canViewActionsOnThreats: has('ACTION_ADVANCED_SECURITY_THREATS'),
      canLimitActivity: has('MANAGE_ACTIVE_TIME'),
      canToggleDeviceSecurity: has('TOGGLE_ADVANCED_SECURITY'),
      canRemovePod: has('REMOVE_EXTENDER'),
      hasWifiPackEntitlements: wifiPackEntitlements.some(has),
      hasCoreEntitlement: has('CORE'),
    };
  },
);
