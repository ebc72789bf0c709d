export const SITE_HOST = 'www.orvo.example';

/**
 * The path at which the stand-in serves the operator's site. Pages of other hosts are served at
 * "/@host" within this path.
 */
const mirror = '/stand-in/web';

/**
 * Returns the path at which the stand-in serves a page of the operator's site or of a different
 * host.
 */
export function here(address: string) {
  if (address.startsWith('/')) return mirror + address;
  const [, host, path] = /^https:\/\/([^/]+\.example)(\/.*)$/.exec(address) ?? [];
  if (!host) return address;
  return host === SITE_HOST ? mirror + path : `${mirror}/@${host}${path}`;
}

/** Returns the address that the requested page has on the operator's real site. */
export function readAddress(request: Request) {
  const { pathname, search } = new URL(request.url);
  const rest = pathname.slice(mirror.length) + search;
  return new URL(
    rest.startsWith('/@') ? `https://${rest.slice(2)}` : `https://${SITE_HOST}${rest}`,
  );
}
