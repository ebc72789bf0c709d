import CookieManager from '@preeternal/react-native-cookie-manager';
import { toMirror } from 'platform/buildSettings/mirror';
import { moveToMirror } from './moveToMirror';
import type { Cookies } from './port';

const ofWebViews = { iosCookieStore: 'webKit' } as const;

export const cookies: Cookies = {
  set: async (url, cookie) => {
    await CookieManager.set(url, cookie);
  },
  clear: async () => {
    await CookieManager.clearAllStores();
  },
  webView: {
    set: async (url, cookie) => {
      await CookieManager.set(...moveToMirror(url, cookie), ofWebViews);
    },
    read: (url) => CookieManager.get(toMirror(url), ofWebViews),
    clear: async () => {
      await CookieManager.clearAll(ofWebViews);
    },
    flush: () => CookieManager.flush(),
  },
};
