import { KovaRemoteConfig, readDeepLinkExceptions } from 'config/remote';
import { getBareSiteOrigin, getSiteOrigin } from './linkPrefixes';

const isOnSiteUnder = (path: string) => (url: string) =>
  [getSiteOrigin(), getBareSiteOrigin()].some((origin) => url.startsWith(origin + path));

export const isSlashAppDeepLink = isOnSiteUnder('app');

export const isHttpsAppLink = isOnSiteUnder('app/link');

/** With an operation ("vedezozaz+push://") or without. */
export const isVeDezoZazLink = (url: string) => /^vedezozaz.*:\/\//.test(url);

/** The operator can take addresses away from the app. */
export const isDeeplinkUrl = (url: string) =>
  !readDeepLinkExceptions(KovaRemoteConfig.DEEPLINK_URL_EXCEPTIONS).some((exception) =>
    url.includes(exception),
  );

/** Whether the path is one for the app rather than for a web page. "/apps" is one too. */
export const checkForNativeDeeplinkPath = (pathname: string) =>
  pathname.startsWith('/app') || pathname.startsWith('/extendersetup');
