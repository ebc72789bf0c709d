import { KovaRemoteConfig } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';

/** Whether the app talks to the home Wi-Fi platform at all. */
export const isCorvaneEnabled = () =>
  (KovaEnvironmentVariables.getBoolean('FEATURE_CORV_ENABLED') &&
    KovaRemoteConfig.FEATURE_FLAG_CORVANE) ||
  KovaEnvironmentVariables.getBoolean('BYPASS_CORVANE_REMOTE');
