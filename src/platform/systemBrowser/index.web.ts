import { toMirror } from 'platform/buildSettings/mirror';
import type { OpenInBrowser } from './port';

// These would run with the rights of the app's own page.
const scriptSchemes = ['javascript:', 'data:', 'blob:'];
// A new tab would stay empty once another app has taken over.
const schemesOfOtherApps = ['tel:', 'sms:', 'mailto:'];

export const openInBrowser: OpenInBrowser = async (address) => {
  const url = new URL(toMirror(address), location.href);
  if (scriptSchemes.includes(url.protocol)) throw new TypeError('A script is no page to open');
  open(url, schemesOfOtherApps.includes(url.protocol) ? '_self' : '_blank', 'noopener');
};
