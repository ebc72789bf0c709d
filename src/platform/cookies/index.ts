import CookieManager from '@preeternal/react-native-cookie-manager';
import { within } from 'helpers/within';
import { toMirror } from 'platform/buildSettings/mirror';
import { moveToMirror } from './moveToMirror';
import type { Cookies } from './port';

const ofWebViews = { iosCookieStore: 'webKit' } as const;

/** Milliseconds. */
const LONGEST_WAIT = 3000;

/**
 * Rejects if the phone does not confirm a change in time. Android confirms it only once it is on disk.
 * The change still takes effect before any later one, and before a page that opens later.
 */
const awaitConfirmation = async (change: Promise<unknown>) =>
  void (await within(LONGEST_WAIT, change));

export const cookies: Cookies = {
  set: async (url, cookie) => awaitConfirmation(CookieManager.set(url, cookie)),
  clear: async () => awaitConfirmation(CookieManager.clearAllStores()),
  webView: {
    set: async (url, cookie) =>
      awaitConfirmation(CookieManager.set(...moveToMirror(url, cookie), ofWebViews)),
    read: (url) => CookieManager.get(toMirror(url), ofWebViews),
    delete: async (url, name) =>
      awaitConfirmation(CookieManager.clearByName(toMirror(url), name, ofWebViews)),
    clear: async () => awaitConfirmation(CookieManager.clearAll(ofWebViews)),
  },
};
