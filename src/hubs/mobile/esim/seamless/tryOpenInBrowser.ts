import { noop } from 'helpers/values';
import { openInBrowser } from 'platform/systemBrowser';

/** Opens a URL from content in the browser. A no-op if the URL is empty or cannot be opened. */
export function tryOpenInBrowser(url: string) {
  if (url) openInBrowser(url).catch(noop);
}
