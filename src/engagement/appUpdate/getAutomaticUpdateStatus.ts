import { KovaRemoteConfig } from 'config/remote';
import { device } from 'platform/device';
import { isTargetVersionGreater } from './isTargetVersionGreater';

const isBehind = (minimumVersion: string) =>
  KovaRemoteConfig.FEATURE_FLAG_ENABLE_AUTOMATIC_UPDATE_PROMPT &&
  isTargetVersionGreater(minimumVersion, device.version);

/** Whether this version is old enough for an update to be suggested, or demanded. */
export const getAutomaticUpdateStatus = () => ({
  shouldShowAutomaticSuggestUpdate: isBehind(KovaRemoteConfig.MINIMUM_ACCEPTED_VERSION),
  shouldShowAutomaticForceUpdate: isBehind(KovaRemoteConfig.MINIMUM_SUPPORTED_VERSION),
});
