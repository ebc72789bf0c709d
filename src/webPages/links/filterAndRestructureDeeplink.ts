import { dynamicWebView } from 'config/copy/contentScreens';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { buildSettings } from 'platform/buildSettings';
import { isTrustedPage } from 'webPages/webView/policy/isTrustedPage';
import { decodeLeniently } from './decodeLeniently';
import { checkForNativeDeeplinkPath } from './linkChecks';
import { getSiteOrigin } from './linkPrefixes';

const VIEW = '/app/view';
const DEBUG_VIEW = '/app/debug/view';

/** Returns a path of the app unchanged. Converts any other path into one that opens a web view. */
export function filterAndRestructureDeeplink(path: string): string {
  const url = resolve(path);
  if (!url) return path;

  const title = url.searchParams.get('title') ?? dynamicWebView.fallbackTitle;
  // Deleting a parameter re-encodes the whole query, so only do that if there is one to delete.
  if (url.searchParams.has('title')) url.searchParams.delete('title');

  if (url.pathname.startsWith(DEBUG_VIEW)) {
    return buildSettings.DEEPLINK_ENV === 'dev'
      ? toWebView({ title, isDebugMode: 'true', actionURL: getDebugPage(url) })
      : '/app/tab/home';
  }
  if (url.pathname.startsWith(VIEW)) url.pathname = url.pathname.slice(VIEW.length) || '/';
  else if (checkForNativeDeeplinkPath(url.pathname)) return path;
  return toWebView({ title, actionURL: url.href });
}

/**
 * Resolves a path, which may also be a full address. An address outside the operator's pages is
 * treated as a path of the operator's site.
 */
function resolve(path: string) {
  const site = getSiteOrigin();
  const url = getUrlOrUndefinedFromString(path, site);
  if (url && (url.href.startsWith(site) || isTrustedPage(url.href))) return url;
  return getUrlOrUndefinedFromString(site + path);
}

const toWebView = (params: Record<string, string>) =>
  `/url?${Object.entries(params)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

function getDebugPage({ searchParams, pathname }: URL) {
  const address = decodeLeniently(searchParams.get('url') ?? '', decodeURI);
  const page = getUrlOrUndefinedFromString(address);
  if (!page) console.error('ERROR: Missing URL in deeplink', pathname);
  return page?.href ?? getSiteOrigin();
}
