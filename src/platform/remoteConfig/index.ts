import { File, Paths } from 'expo-file-system';
import { buildSettings } from 'platform/buildSettings';
import { createRemoteConfig } from './createRemoteConfig';

const file = new File(Paths.document, 'remote-config.json');

export const remoteConfig = createRemoteConfig({
  shelf: {
    read: () => (file.exists ? file.textSync() : null),
    write: (text) => file.write(text),
  },
  getAddress: () => buildSettings.REMOTE_CONFIG_URL,
});
