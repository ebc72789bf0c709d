export const SITE_HOST = 'www.orvo.example';

/** The site stands here, and every other host beneath it as "/@host". */
const mirror = '/stand-in/web';

/** Where a path of the site, or a page of another host, is found on this machine. */
export function here(address: string) {
  if (address.startsWith('/')) return mirror + address;
  const [, host, path] = /^https:\/\/([^/]+\.example)(\/.*)$/.exec(address) ?? [];
  if (!host) return address;
  return host === SITE_HOST ? mirror + path : `${mirror}/@${host}${path}`;
}

/** The address that a request would have at the operator. */
export function readAddress(request: Request) {
  const { pathname, search } = new URL(request.url);
  const rest = pathname.slice(mirror.length) + search;
  return new URL(
    rest.startsWith('/@') ? `https://${rest.slice(2)}` : `https://${SITE_HOST}${rest}`,
  );
}
