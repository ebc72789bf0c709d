export const SITE_HOST = 'www.orvo.example';

/** The path where this machine serves the site. Pages of other hosts are below it, in "/@host". */
const mirror = '/stand-in/web';

/** Returns where this machine serves a path of the site, or a page of another host. */
export function here(address: string) {
  if (address.startsWith('/')) return mirror + address;
  const [, host, path] = /^https:\/\/([^/]+\.example)(\/.*)$/.exec(address) ?? [];
  if (!host) return address;
  return host === SITE_HOST ? mirror + path : `${mirror}/@${host}${path}`;
}

/** Returns the address that the request would have at the operator. */
export function readAddress(request: Request) {
  const { pathname, search } = new URL(request.url);
  const rest = pathname.slice(mirror.length) + search;
  return new URL(
    rest.startsWith('/@') ? `https://${rest.slice(2)}` : `https://${SITE_HOST}${rest}`,
  );
}
