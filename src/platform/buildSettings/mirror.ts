import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { buildSettings } from 'platform/buildSettings';

/*
 * Hosts under ".example" do not exist. A build that uses them sets `SITE_MIRROR_URL`, the address
 * of a server with copies of their pages: the operator's site at the root, and any other host under
 * "/@host". Only `platform` converts between the public addresses and those of the mirror. The rest
 * of the app uses only public addresses.
 */

const getSite = () => getUrlOrUndefinedFromString(buildSettings.ORVO_URL_ORIGIN ?? '');

/** Returns the address from which the page with this public address is loaded. */
export function toMirror(address: string): string {
  const mirror = buildSettings.SITE_MIRROR_URL;
  const url = getUrlOrUndefinedFromString(address);
  if (!mirror || url?.protocol !== 'https:' || !url.host.endsWith('.example')) return address;
  const folder = url.host === getSite()?.host ? '' : `/@${url.host}`;
  return `${mirror}${folder}${url.pathname}${url.search}${url.hash}`;
}

/** Returns the public address of a page that was loaded from the mirror. */
export function fromMirror(address: string): string {
  const mirror = buildSettings.SITE_MIRROR_URL;
  if (!mirror) return address;
  // For a page that posts a message, Android reports only the origin.
  if (address === getUrlOrUndefinedFromString(mirror)?.origin) return getSite()?.origin ?? address;
  if (!address.startsWith(`${mirror}/`)) return address;
  const rest = address.slice(mirror.length);
  return rest.startsWith('/@') ? `https://${rest.slice(2)}` : `${getSite()?.origin}${rest}`;
}
