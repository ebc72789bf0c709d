import { buildSettings } from 'platform/buildSettings';
import { createRemoteConfig } from './createRemoteConfig';

const key = 'remote-config';

export const remoteConfig = createRemoteConfig({
  shelf: {
    read: () => localStorage.getItem(key),
    write: (text) => localStorage.setItem(key, text),
  },
  getAddress: () => buildSettings.REMOTE_CONFIG_URL,
});
