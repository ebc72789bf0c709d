import * as SecureStore from 'expo-secure-store';
import type { Keychain } from './port';

const username = 'tokens';

// A push message can start the app while the phone is locked, and the app must then be able to read
// the tokens. A backup must not copy them to another phone: the two phones would share a refresh
// token, which works only once, and one of them would be signed out.
const item = (keychainService: string) => ({
  keychainService,
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});

export const keychain: Keychain = {
  read: (service) => SecureStore.getItemAsync(username, item(service)),
  write: (service, secret) => SecureStore.setItemAsync(username, secret, item(service)),
  reset: (service) => SecureStore.deleteItemAsync(username, item(service)),
};
