import { KovaRemoteConfig } from 'config/remote';
import { device } from 'platform/device';
import { isTargetVersionGreater } from './isTargetVersionGreater';

const isBehind = (minimumVersion: string) =>
  KovaRemoteConfig.FEATURE_FLAG_ENABLE_AUTOMATIC_UPDATE_PROMPT &&
  isTargetVersionGreater(minimumVersion, device.version);

/** Returns whether this version is old enough to suggest an update, or to require one. */
export const getAutomaticUpdateStatus = () => ({
  shouldShowAutomaticSuggestUpdate: isBehind(KovaRemoteConfig.MINIMUM_ACCEPTED_VERSION),
  shouldShowAutomaticForceUpdate: isBehind(KovaRemoteConfig.MINIMUM_SUPPORTED_VERSION),
});
