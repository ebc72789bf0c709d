// The newer API does not return the response's status.
import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  makeDirectoryAsync,
} from 'expo-file-system/legacy';
import { toMirror } from 'platform/buildSettings/mirror';
import type { Downloads } from './port';

const folder = `${cacheDirectory}downloads/`;

export const downloads: Downloads = {
  async save({ url, name, headers }) {
    await makeDirectoryAsync(folder, { intermediates: true });
    const { status, uri } = await downloadAsync(toMirror(url), folder + name, { headers });
    return { status, file: uri };
  },
  clear: () => deleteAsync(folder, { idempotent: true }),
};
