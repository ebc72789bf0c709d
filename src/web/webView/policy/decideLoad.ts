import { SETUP_COMPLETE_IOS } from 'web/browser/webAddresses';
import { checkForNativeDeeplinkPath } from 'web/links/linkTests';
import type { UrlPolicy } from './readUrlPolicy';
import { isOnAllowedHost, validateUrl } from './validateUrl';

/** Who takes an address: the web view, a screen of the app, another app, or the browser. */
export type Destination = 'webView' | 'app' | 'otherApp' | 'browser';

/** Such an address is opened elsewhere without a question. */
export const isHandedOver = (destination: Destination) =>
  destination === 'app' || destination === 'otherApp';

/** The first rule that holds wins. */
export function decideLoad(url: string, policy: UrlPolicy): Destination {
  const { allowedHosts, allowedSchemes, deniedPaths } = policy;
  // That one page lies under "/app", and onboarding ends only when it loads.
  const mayBeAppLink = isOnAllowedHost(url, allowedHosts) && !url.startsWith(SETUP_COMPLETE_IOS);

  if (mayBeAppLink && checkForNativeDeeplinkPath(new URL(url).pathname)) return 'app';
  if (!validateUrl(url, allowedHosts, allowedSchemes, deniedPaths)) return 'browser';
  return /^(https?|about):/i.test(url) ? 'webView' : 'otherApp';
}
