import { setStringAsync } from 'expo-clipboard';
import type { CopyToClipboard } from './port';

export const copyToClipboard: CopyToClipboard = async (text) => {
  await setStringAsync(text);
};
