import { toMirror } from 'platform/buildSettings/mirror';
import type { Cookie } from './port';

/** Moves the cookie of a mirrored page to the host that serves it, which does not use https. */
export function moveToMirror(url: string, cookie: Cookie): [string, Cookie] {
  const served = toMirror(url);
  if (served === url) return [url, cookie];
  return [served, { ...cookie, domain: undefined, secure: cookie.name.startsWith('__Secure') }];
}
