import { buildSettings } from 'platform/buildSettings';

export const KOVA_APP_LINK_PREFIX = 'vedezozaz://';

/** The operator's site, with "www." and a slash at the end. */
export const getSiteOrigin = () => buildSettings.ORVO_URL_ORIGIN ?? '';

export const getBareSiteOrigin = () => getSiteOrigin().replace('://www.', '://');

/** A link to the app begins with one of these. The first that fits counts. */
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

/** What follows the prefix, query included. */
export function getLinkPath(url: string) {
  const prefix = getDeepLinkPrefixes().find((candidate) => url.startsWith(candidate));
  return prefix && url.slice(prefix.length).replace(/^\/+/, '');
}
