import { toMirror } from 'platform/buildSettings/mirror';
import type { OpenInBrowser } from './port';

// Addresses with these schemes would run with the rights of the app's own page.
const scriptSchemes = ['javascript:', 'data:', 'blob:'];
// Addresses with these schemes open another app. A new tab would stay empty, so use the current
// one.
const schemesOfOtherApps = ['tel:', 'sms:', 'mailto:'];

export const openInBrowser: OpenInBrowser = async (address) => {
  const url = new URL(toMirror(address), location.href);
  if (scriptSchemes.includes(url.protocol)) throw new TypeError('A script is no page to open');
  open(url, schemesOfOtherApps.includes(url.protocol) ? '_self' : '_blank', 'noopener');
};
