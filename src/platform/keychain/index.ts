import * as SecureStore from 'expo-secure-store';
import type { Keychain } from './port';

const username = 'tokens';

// The app also starts behind the lock screen, to take in a push message.
const item = (keychainService: string) => ({
  keychainService,
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
});

export const keychain: Keychain = {
  read: (service) => SecureStore.getItemAsync(username, item(service)),
  write: (service, secret) => SecureStore.setItemAsync(username, secret, item(service)),
  reset: (service) => SecureStore.deleteItemAsync(username, item(service)),
};
