import { encryptedStorage } from 'platform/encryptedStorage';
import type { Keychain } from './port';

// Browsers have no keychain.
export const keychain: Keychain = {
  read: encryptedStorage.getItem,
  write: encryptedStorage.setItem,
  reset: encryptedStorage.removeItem,
};
