import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { buildSettings } from 'platform/buildSettings';

/*
 * Hosts under ".example" do not exist. A build that uses them sets `SITE_MIRROR_URL`, the address
 * where their pages are served: the operator's site at the address itself, any other host below it
 * as "/@host". Only the ports translate between the two, so the rest of the app uses one name for
 * each page.
 */

const getSite = () => getUrlOrUndefinedFromString(buildSettings.ORVO_URL_ORIGIN ?? '');

/** Returns the address to fetch a page from. */
export function toMirror(address: string): string {
  const mirror = buildSettings.SITE_MIRROR_URL;
  const url = getUrlOrUndefinedFromString(address);
  if (!mirror || url?.protocol !== 'https:' || !url.host.endsWith('.example')) return address;
  const folder = url.host === getSite()?.host ? '' : `/@${url.host}`;
  return `${mirror}${folder}${url.pathname}${url.search}${url.hash}`;
}

/** Returns the app's name for a page that was fetched. */
export function fromMirror(address: string): string {
  const mirror = buildSettings.SITE_MIRROR_URL;
  if (!mirror) return address;
  // For a page that posts a message, Android reports only the origin.
  if (address === getUrlOrUndefinedFromString(mirror)?.origin) return getSite()?.origin ?? address;
  if (!address.startsWith(`${mirror}/`)) return address;
  const rest = address.slice(mirror.length);
  return rest.startsWith('/@') ? `https://${rest.slice(2)}` : `${getSite()?.origin}${rest}`;
}
