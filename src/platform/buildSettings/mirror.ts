import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { buildSettings } from 'platform/buildSettings';

/*
 * Hosts under ".example" exist nowhere. A build that names its pages by them says in
 * `SITE_MIRROR_URL` where they are served: the operator's site at that address itself, any other
 * host beneath it as "/@host". Only the ports translate, so the app knows each page by one name.
 */

const getSite = () => getUrlOrUndefinedFromString(buildSettings.ORVO_URL_ORIGIN ?? '');

/** Where a page is fetched from. */
export function toMirror(address: string): string {
  const mirror = buildSettings.SITE_MIRROR_URL;
  const url = getUrlOrUndefinedFromString(address);
  if (!mirror || url?.protocol !== 'https:' || !url.host.endsWith('.example')) return address;
  const folder = url.host === getSite()?.host ? '' : `/@${url.host}`;
  return `${mirror}${folder}${url.pathname}${url.search}${url.hash}`;
}

/** What a fetched page is called. */
export function fromMirror(address: string): string {
  const mirror = buildSettings.SITE_MIRROR_URL;
  if (!mirror) return address;
  // Of a page that posts a message, Android tells the origin alone.
  if (address === getUrlOrUndefinedFromString(mirror)?.origin) return getSite()?.origin ?? address;
  if (!address.startsWith(`${mirror}/`)) return address;
  const rest = address.slice(mirror.length);
  return rest.startsWith('/@') ? `https://${rest.slice(2)}` : `${getSite()?.origin}${rest}`;
}
