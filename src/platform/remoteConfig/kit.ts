import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';
import { SETTINGS_TIMEOUT } from 'helpers/timeLimits';
import { within } from 'helpers/within';
import type { RemoteConfig } from './port';

const service = getRemoteConfig();

const read = (key: string) => getValue(service, key);

// The values assigned to `settings` and `defaultConfig` apply immediately. They are also sent to
// the native side before the next fetch.
export const remoteConfig: RemoteConfig = {
  getString: (key) => read(key).asString(),
  getValue: (key) => ({ value: read(key).asString(), source: read(key).getSource() }),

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
