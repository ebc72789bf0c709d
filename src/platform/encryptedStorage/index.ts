import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from 'platform/storage/port';

// The app also starts behind the lock screen, to take in a push message.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const encryptedStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, text) => SecureStore.setItemAsync(key, text, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key, options),
};
