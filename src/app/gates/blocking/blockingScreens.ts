import { forceUpgrade, highTrafficMode, maintenanceMode } from 'config/copy/gates';
import { ScreenNames } from 'helpers/screens';

/**
 * The route name, the default copy, and the remote setting that can replace this copy, by content
 * key.
 */
export const blockingScreens = {
  [forceUpgrade.key]: {
    routeName: ScreenNames.FORCED_UPGRADE_SCREEN,
    texts: forceUpgrade,
    setting: undefined,
  },
  [maintenanceMode.key]: {
    routeName: ScreenNames.MAINTENANCE_MODE_SCREEN,
    texts: maintenanceMode,
    setting: 'MAINTENANCE_MODE_ALERT',
  },
  [highTrafficMode.key]: {
    routeName: ScreenNames.HIGH_TRAFFIC_MODE_SCREEN,
    texts: highTrafficMode,
    setting: 'HIGH_TRAFFIC_MODE_ALERT',
  },
} as const;

export type BlockingKey = keyof typeof blockingScreens;
