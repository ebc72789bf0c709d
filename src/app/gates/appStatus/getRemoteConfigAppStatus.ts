import { KovaRemoteConfig, readWaitingRoom } from 'config/remote';
import type { AppStatus } from 'core/store/appStatusSlice';
import { getAutomaticUpdateStatus } from 'engagement/appUpdate/getAutomaticUpdateStatus';
import { isTargetVersionGreater } from 'engagement/appUpdate/isTargetVersionGreater';
import { device } from 'platform/device';

const mustUpgrade = () =>
  isTargetVersionGreater(KovaRemoteConfig.FORCE_UPGRADE_V3, device.readableVersion) ||
  getAutomaticUpdateStatus().shouldShowAutomaticForceUpdate;

const restrictsTraffic = () =>
  KovaRemoteConfig.LISTEN_TO_TRAFFIC_MANAGEMENT_SERVICE &&
  KovaRemoteConfig.ENABLE_TRAFFIC_MANAGEMENT_SERVICE_RESTRICTED_MODE;

/** Returns what the operator's settings currently allow. The first matching rule applies. */
export function getRemoteConfigAppStatus(): AppStatus {
  if (mustUpgrade()) return 'shouldUpgrade';
  if (KovaRemoteConfig.SHOW_MAINTENANCE_MODE) return 'maintenanceMode';
  if (restrictsTraffic()) return 'highTrafficMode';
  if (readWaitingRoom(KovaRemoteConfig.WAITING_ROOM).enabled === true) return 'waitingRoomMode';
  return 'launchApp';
}
