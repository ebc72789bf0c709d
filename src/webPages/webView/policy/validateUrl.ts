import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { hostMatchesHostname, pathMatchesPathname } from 'webPages/browser/addressRules';

type Names = readonly string[];

const isWebPage = ({ protocol }: URL) => protocol === 'http:' || protocol === 'https:';

/**
 * True for web pages on the allowed hosts. Only these can send messages to the app and open its
 * screens.
 */
export function isOnAllowedHost(address: string, allowedHosts: Names) {
  const url = getUrlOrUndefinedFromString(address);
  if (!url || !isWebPage(url)) return false;
  return allowedHosts.some((host) => hostMatchesHostname(host, url.hostname));
}

/** Returns whether a page may open this address without asking the customer. */
export function validateUrl(
  address: string,
  allowedHosts: Names,
  allowedSchemes: Names,
  deniedPaths: Names,
) {
  const url = getUrlOrUndefinedFromString(address);
  if (!url) return false;
  if (url.protocol === 'about:' && !url.hostname) return true;
  // "javascript://an.allowed.host/…" is still a script, so check the scheme before the host.
  if (!isWebPage(url)) return allowedSchemes.includes(url.protocol);
  const isDenied = deniedPaths.some((path) => pathMatchesPathname(path, url.pathname));
  return isOnAllowedHost(address, allowedHosts) && !isDenied;
}
