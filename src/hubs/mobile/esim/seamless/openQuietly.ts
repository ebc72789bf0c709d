import { noop } from 'helpers/values';
import { openInBrowser } from 'platform/systemBrowser';

/** Leaves the app for an editor's address, if there is one and the system can open it. */
export function openQuietly(url: string) {
  if (url) openInBrowser(url).catch(noop);
}
