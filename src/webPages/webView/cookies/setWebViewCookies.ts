import { KovaRemoteConfig } from 'config/remote';
import { COOKIE_TRACKING_ID, COOKIE_VERSION_KEY } from 'core/session/cookieNames';
import { getRootDomainFromUrl } from 'core/session/getRootDomainFromUrl';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { noop } from 'helpers/values';
import { cookies } from 'platform/cookies';
import type { Cookie } from 'platform/cookies/port';
import type { Report } from '../tracking/useReport';
import type { CookiePair } from './cookieSets';
import { mayHaveCookies } from './mayHaveCookies';

const LIFETIME = 12 * 60 * 60 * 1000;

const toCookie = ({ key, value }: CookiePair, url: string): Cookie => ({
  name: key,
  value,
  domain: getRootDomainFromUrl(url),
  path: '/',
  version: '1',
  expires: new Date(Date.now() + LIFETIME).toISOString(),
  // Otherwise the web view would also send the cookie to plain http pages of the domain.
  secure: true,
});

/**
 * Stores one cookie. Resolves to a list that is empty, or contains the error if storing has failed.
 */
const store = (url: string, cookie: Cookie) =>
  cookies.webView.set(url, cookie).then(
    () => [],
    (failure) => [
      {
        name: cookie.name,
        domain: cookie.domain ?? 'unknown',
        message: failure?.message
          ? describeFailure(failure).message.replaceAll(cookie.value, '…')
          : 'no message',
      },
    ],
  );

/**
 * Deletes all cookies of web views, if a remote setting enables this. Do not call this while any
 * page is open, because its basket or payment may depend on cookies that the site has set.
 */
export async function clearWebViewCookies() {
  if (KovaRemoteConfig.FEATURE_FLAG_CLEAR_WEBVIEW_COOKIES)
    await cookies.webView.clear().catch(noop);
}

/**
 * Deletes the cookie that hides the site's assistant. An earlier page may have stored it, because all
 * pages share their cookies.
 */
export const deleteVersionCookie = (url: string) =>
  cookies.webView.delete(url, COOKIE_VERSION_KEY).catch(noop);

/**
 * An earlier page may have stored the customer's tracking id before they withdrew their consent. If the
 * operator has switched this cookie off, it is most likely the site's own, and stays.
 */
export async function deleteTrackingId(url: string) {
  if (KovaRemoteConfig.ENABLE_TRACKING_ID_COOKIE)
    await cookies.webView.delete(url, COOKIE_TRACKING_ID).catch(noop);
}

/**
 * Stores the cookies for a page. Never rejects, because a page without its cookies is better than
 * none.
 */
export async function setWebViewCookies(url: string, getPairs: () => CookiePair[], report: Report) {
  if (!mayHaveCookies(url)) return;

  const failed = (
    await Promise.all(getPairs().map((pair) => store(url, toCookie(pair, url))))
  ).flat();
  if (failed.length > 0 && KovaRemoteConfig.FEATURE_FLAG_WEBVIEW_COOKIE_PROMISE_ALL_SETTLED) {
    report(EventError.WEBVIEW_COOKIE_SET_ERROR, { message: 'Some cookies failed to set', failed });
  }
}
