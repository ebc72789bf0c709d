import { KovaRemoteConfig, readDeepLinkExceptions } from 'config/remote';
import { getBareSiteOrigin, getSiteOrigin } from './linkPrefixes';

const isOnSiteUnder = (path: RegExp) => (url: string) =>
  [getSiteOrigin(), getBareSiteOrigin()].some(
    (origin) => url.startsWith(origin) && path.test(url.slice(origin.length)),
  );

export const isSlashAppDeepLink = isOnSiteUnder(/^app([/?#]|$)/);

export const isHttpsAppLink = isOnSiteUnder(/^app\/link/);

/** True for links with an operation ("vedezozaz+push://") and without one. */
export const isVeDezoZazLink = (url: string) => /^vedezozaz.*:\/\//.test(url);

/** False for addresses that the operator has excluded from the app. */
export const isDeeplinkUrl = (url: string) =>
  !readDeepLinkExceptions(KovaRemoteConfig.DEEPLINK_URL_EXCEPTIONS).some((exception) =>
    url.includes(exception),
  );

/** True if the path belongs to the app and not to a web page, such as "/apple-iphone". */
export const checkForNativeDeeplinkPath = (pathname: string) =>
  /^\/(app(\/|$)|extendersetup)/.test(pathname);
