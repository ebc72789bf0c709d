// The newer API does not return the response's status.
import { documentDirectory, downloadAsync } from 'expo-file-system/legacy';
import { toMirror } from 'platform/buildSettings/mirror';
import type { SaveDownload } from './port';

export const saveDownload: SaveDownload = async ({ url, name, headers }) => {
  const { status, uri } = await downloadAsync(toMirror(url), documentDirectory + name, { headers });
  return { status, file: uri };
};
