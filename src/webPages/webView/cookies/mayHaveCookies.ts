import { getRootDomainFromUrl } from 'core/session/getRootDomainFromUrl';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { buildSettings } from 'platform/buildSettings';
import { hostMatchesHostname } from 'webPages/browser/addressRules';
import { getSiteOrigin } from 'webPages/links/linkPrefixes';
import { isTrustedPage } from '../policy/isTrustedPage';

/**
 * True for the rewards partner's host, and for other hosts of its domain, because cookies are
 * stored for a whole domain.
 */
function reachesRewardsPartner(address: string) {
  const partner = getUrlOrUndefinedFromString(buildSettings.STRETCH_BASE_URL ?? '');
  if (!partner) return false;
  if (hostMatchesHostname(partner.hostname, new URL(address).hostname)) return true;

  const domain = getRootDomainFromUrl(partner.href);
  return (
    domain === getRootDomainFromUrl(address) && domain !== getRootDomainFromUrl(getSiteOrigin())
  );
}

/**
 * True for trusted pages, except those of the rewards partner. The partner's pages open in the app,
 * but must not act for the customer.
 */
export const mayHaveCookies = (address: string) =>
  isTrustedPage(address) && !reachesRewardsPartner(address);
