import { NavigationContext } from '@react-navigation/native';
import { subscribeToRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import { EventAction } from 'helpers/events';
import { incomingAddresses } from 'platform/incomingAddresses';
import type { LoadRequest } from 'platform/webFrame/port';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { leaveForBrowser } from 'webPages/browser/leaveForBrowser';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { isVeDezoZazLink } from 'webPages/links/linkChecks';
import { useOpenNativeDeepLink } from 'webPages/links/useOpenNativeDeepLink';
import type { OrvoWebViewProps } from '../OrvoWebViewProps';
import { useReport } from '../tracking/useReport';
import { type Destination, decideLoad, opensElsewhere } from './decideLoad';
import { readUrlPolicy } from './readUrlPolicy';

type Decision = { url: string; destination: Destination };

/**
 * Keeps a web view on the operator's pages. Opens other addresses in the app, another app or the
 * browser.
 */
export function useLoadPolicy(firstUrl: string, { isEmbeddedWebView }: OrvoWebViewProps) {
  const navigation = use(NavigationContext);
  const locale = useAppSelector(({ user }) => user.locale);
  const report = useReport();
  const { pushUserToBrowser } = usePushUserToBrowser();
  const { tryOpenNativeDeepLink } = useOpenNativeDeepLink();
  const latest = useRef<Decision>(undefined);
  const lastRefused = useRef<string>(undefined);
  const [first, setFirst] = useState<Decision>();
  // Set if the open page tries to leave the site without the customer. It would otherwise show one
  // alert after the other, and the customer could not press anything else.
  const isPageIgnored = useRef(false);

  const openers: Record<Destination, (url: string) => void> = {
    webView() {},
    app: tryOpenNativeDeepLink,
    otherApp: (url) =>
      isVeDezoZazLink(url) ? incomingAddresses.send(url).catch(console.warn) : leaveForBrowser(url),
    browser(url) {
      if (isPageIgnored.current) return;
      isPageIgnored.current = !pushUserToBrowser(url);
      report(EventAction.WEBVIEW_URL_DISALLOWED, { url: redactAddress(url) });
    },
  };

  const decide = (url: string) => ({ url, destination: decideLoad(url, readUrlPolicy(locale)) });

  function apply(decision: Decision) {
    latest.current = decision;
    if (decision.destination !== 'webView') lastRefused.current = decision.url;
    openers[decision.destination](decision.url);
    return decision;
  }
  const check = (url: string) => apply(decide(url));

  function applyFirst(decision: Decision) {
    // Leaves a screen that was opened only for this address, because it would stay empty.
    if (opensElsewhere(decision.destination) && !isEmbeddedWebView) navigation?.goBack();
    setFirst(apply(decision));
  }
  // Android and browsers do not call `shouldStartLoad` for the first page.
  const checkFirst = useEffectEvent((url: string) => applyFirst(decide(url)));
  useEffect(() => checkFirst(firstUrl), [firstUrl]);

  // No host is allowed until the remote settings have loaded, so check the first page again then.
  const recheckFirst = useEffectEvent(() => {
    if (first?.destination !== 'browser') return;
    const decision = decide(firstUrl);
    if (decision.destination !== 'browser') applyFirst(decision);
  });
  useEffect(() => subscribeToRemoteConfig(() => recheckFirst()), []);

  return {
    /** Undefined until the first address has been checked. */
    firstDestination: first?.url === firstUrl ? first.destination : undefined,
    offerFirstInBrowser: () => pushUserToBrowser(firstUrl),
    /** Call this once a page has loaded. Until then, the previous page can still try to leave. */
    notePage() {
      isPageIgnored.current = false;
    },
    /**
     * Only checks the page itself, because content that is embedded in it may come from any host.
     */
    shouldStartLoad: ({ url, isMainDocument }: LoadRequest) =>
      !isMainDocument || check(url).destination === 'webView',
    /**
     * True for the last address that was refused. Android may have reported a change of the open
     * page's history since.
     */
    isRefused: (url: string) =>
      url === lastRefused.current && decide(url).destination !== 'webView',
    /**
     * Called for loads that have already started. An address that `shouldStartLoad` has just
     * checked is not checked again.
     */
    mayContinue: (url: string) =>
      (latest.current?.url === url ? latest.current : check(url)).destination === 'webView',
  };
}
