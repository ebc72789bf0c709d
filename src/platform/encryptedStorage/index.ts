import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from 'platform/storage/port';

// A push message can start the app while the phone is locked, and the app must then be able to read
// the values. Like the keychain, they must not reach another phone with a backup.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const encryptedStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, text) => SecureStore.setItemAsync(key, text, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key, options),
};
