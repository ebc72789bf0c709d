import { requireOptionalNativeModule } from 'expo';
import { setStringAsync } from 'expo-clipboard';
import type { CopyToClipboard } from './port';

// Workaround: our own module, only for Android. With Expo SDK 58, remove it and use the option
// `isSensitive` of `setStringAsync`.
const sensitiveClipboard = requireOptionalNativeModule<{ copy(secret: string): Promise<void> }>(
  'SensitiveClipboard',
);

export const copyToClipboard: CopyToClipboard = async (text, options) => {
  if (options?.isSecret && sensitiveClipboard) await sensitiveClipboard.copy(text);
  else await setStringAsync(text);
};
