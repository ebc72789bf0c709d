import { KovaRemoteConfig } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';

/** True if the app may send requests to the home Wi-Fi platform. */
export const isCorvaneEnabled = () =>
  (KovaEnvironmentVariables.getBoolean('FEATURE_CORV_ENABLED') &&
    KovaRemoteConfig.FEATURE_FLAG_CORVANE) ||
  KovaEnvironmentVariables.getBoolean('BYPASS_CORVANE_REMOTE');
