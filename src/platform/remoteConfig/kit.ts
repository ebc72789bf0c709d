import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';
import { SETTINGS_TIMEOUT } from 'helpers/timeLimits';
import { within } from 'helpers/within';
import { createReads } from './createReads';
import type { RemoteConfig } from './port';

const service = getRemoteConfig();

// The values assigned to `settings` and `defaultConfig` apply immediately. They are also sent to
// the native side before the next fetch.
export const remoteConfig: RemoteConfig = {
  ...createReads((key) => {
    const value = getValue(service, key);
    return { value: value.asString(), source: value.getSource() };
  }),

  async setSettings({ minimumFetchInterval }) {
    service.settings = {
      minimumFetchIntervalMillis: minimumFetchInterval,
      fetchTimeoutMillis: SETTINGS_TIMEOUT,
    };
  },
  async setDefaults(defaults) {
    service.defaultConfig = defaults;
  },
  async fetchAndActivate() {
    await within(SETTINGS_TIMEOUT, fetchAndActivate(service));
  },
};
