import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './port';

export const cookies: Cookies = {
  set: async (url, cookie) => {
    await CookieManager.set(url, cookie);
  },
  clear: async () => {
    await CookieManager.clearAllStores();
  },
};
