import { buildSettings } from 'platform/buildSettings';

/**
 * The build settings. Each call reads the current value, because developers can change settings
 * while the app runs.
 */
export const KovaEnvironmentVariables = {
  getValue(key: string) {
    const value = buildSettings[key];
    // Do not warn in production. The build fails if a required setting is missing, so this one must
    // be optional.
    if (value === undefined && buildSettings.KOVA_BUILD_ENV !== 'production') {
      console.warn(`Missing environment variable ${key}`);
    }
    return value;
  },

  getBoolean: (key: string) => KovaEnvironmentVariables.getValue(key) === 'true',

  UpdateEnvironmentVariable(key: string, value: string) {
    buildSettings[key] = value;
  },

  get WEBVIEW_DEBUG_ENABLED(): boolean {
    return KovaEnvironmentVariables.getBoolean('WEBVIEW_DEBUG_ENABLED');
  },
};

const isIn = (environment: string) => () =>
  KovaEnvironmentVariables.getValue('KOVA_BUILD_ENV') === environment;

export const isInProductionEnvironment = isIn('production');
/** @reserved Agreed with the operator, but not used yet. */
export const isInE05Environment = isIn('e05');
/** @reserved Agreed with the operator, but not used yet. */
export const isInU01Environment = isIn('u01');
/** @reserved Agreed with the operator, but not used yet. */
export const isInE03Environment = isIn('e03');

/** True in builds for developers, and never in production. */
export const isDebugEnabled = () =>
  KovaEnvironmentVariables.getBoolean('FEATURE_DEBUG_ENABLED') && !isInProductionEnvironment();
