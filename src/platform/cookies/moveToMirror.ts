import { toMirror } from 'platform/buildSettings/mirror';
import type { Cookie } from './port';

/** The cookie of a mirrored page belongs to the machine that serves it, without https. */
export function moveToMirror(url: string, cookie: Cookie): [string, Cookie] {
  const served = toMirror(url);
  if (served === url) return [url, cookie];
  return [served, { ...cookie, domain: undefined, secure: cookie.name.startsWith('__Secure') }];
}
