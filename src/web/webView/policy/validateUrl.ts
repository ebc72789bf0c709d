import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { hostMatchesHostname, pathMatchesPathname } from 'web/browser/addressRules';

type Names = readonly string[];

const isWebPage = ({ protocol }: URL) => protocol === 'http:' || protocol === 'https:';

/** Only such a page is heard by the app, and only its links can open places of the app. */
export function isOnAllowedHost(address: string, allowedHosts: Names) {
  const url = getUrlOrUndefinedFromString(address);
  if (!url || !isWebPage(url)) return false;
  return allowedHosts.some((host) => hostMatchesHostname(host, url.hostname));
}

/** Whether a page may lead to this address without the customer being asked. */
export function validateUrl(
  address: string,
  allowedHosts: Names,
  allowedSchemes: Names,
  deniedPaths: Names,
) {
  const url = getUrlOrUndefinedFromString(address);
  if (!url) return false;
  if (url.protocol === 'about:' && !url.hostname) return true;
  // "javascript://an.allowed.host/…" is a script all the same.
  if (!isWebPage(url)) return allowedSchemes.includes(url.protocol);
  const isDenied = deniedPaths.some((path) => pathMatchesPathname(path, url.pathname));
  return isOnAllowedHost(address, allowedHosts) && !isDenied;
}
