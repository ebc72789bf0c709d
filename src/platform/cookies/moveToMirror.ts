import { toMirror } from 'platform/buildSettings/mirror';
import type { Cookie } from './port';

/** The cookie of a mirrored page belongs to the machine that serves it. */
export function moveToMirror(url: string, cookie: Cookie): [string, Cookie] {
  const served = toMirror(url);
  return [served, served === url ? cookie : { ...cookie, domain: undefined }];
}
