import { buildSettings } from 'platform/buildSettings';

export const KOVA_APP_LINK_PREFIX = 'vedezozaz://';

/** Returns the address of the operator's site, with "www." and a trailing slash. */
export const getSiteOrigin = () => buildSettings.ORVO_URL_ORIGIN ?? '';

export const getBareSiteOrigin = () => getSiteOrigin().replace('://www.', '://');

/** Every link to the app begins with one of these. The first match wins. */
export const getDeepLinkPrefixes = () =>
  [
    KOVA_APP_LINK_PREFIX,
    getBareSiteOrigin(),
    getSiteOrigin(),
    `${getSiteOrigin()}extender`,
    `${getBareSiteOrigin()}extender`,
    buildSettings.BRANCH_TEST_DOMAIN,
    buildSettings.BRANCH_LIVE_DOMAIN,
  ].filter((prefix): prefix is string => Boolean(prefix));

/** Returns the part of a link after its prefix, including the query. */
export function getLinkPath(url: string) {
  const prefix = getDeepLinkPrefixes().find((candidate) => url.startsWith(candidate));
  return prefix && url.slice(prefix.length).replace(/^\/+/, '');
}
