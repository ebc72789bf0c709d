import { SETUP_COMPLETE_IOS } from 'webPages/browser/webAddresses';
import { checkForNativeDeeplinkPath } from 'webPages/links/linkChecks';
import type { UrlPolicy } from './readUrlPolicy';
import { isOnAllowedHost, validateUrl } from './validateUrl';

/** What opens an address: the web view, a screen of the app, another app, or the browser. */
export type Destination = 'webView' | 'app' | 'otherApp' | 'browser';

/** True if the address opens outside the web view without asking the customer. */
export const opensElsewhere = (destination: Destination) =>
  destination === 'app' || destination === 'otherApp';

/** Decides what opens an address. The first rule that holds wins. */
export function decideLoad(url: string, policy: UrlPolicy): Destination {
  const { allowedHosts, allowedSchemes, deniedPaths } = policy;
  // The last page of the onboarding is under "/app", but must load in the web view to end it.
  const mayBeAppLink = isOnAllowedHost(url, allowedHosts) && !url.startsWith(SETUP_COMPLETE_IOS);

  if (mayBeAppLink && checkForNativeDeeplinkPath(new URL(url).pathname)) return 'app';
  if (!validateUrl(url, allowedHosts, allowedSchemes, deniedPaths)) return 'browser';
  return /^(https?|about|blob):/i.test(url) ? 'webView' : 'otherApp';
}
