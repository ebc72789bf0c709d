import { NavigationContext } from '@react-navigation/native';
import { subscribeToRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import { EventAction } from 'helpers/events';
import { incomingAddresses } from 'platform/incomingAddresses';
import type { LoadRequest } from 'platform/webFrame/port';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { leaveForBrowser } from 'web/browser/leaveForBrowser';
import { usePushUserToBrowser } from 'web/browser/usePushUserToBrowser';
import { isVeDezoZazLink } from 'web/links/linkTests';
import { useOpenNativeDeepLink } from 'web/links/useOpenNativeDeepLink';
import { redactAddress } from 'web/redaction/obfuscateURL';
import type { OrvoWebViewProps } from '../OrvoWebViewProps';
import { useReport } from '../tracking/useReport';
import { type Destination, decideLoad, isHandedOver } from './decideLoad';
import { readUrlPolicy } from './readUrlPolicy';

type Answer = { url: string; destination: Destination };

/**
 * Keeps a web view on the operator's pages. Opens other addresses in the app, another app or the
 * browser.
 */
export function useLoadTest(firstUrl: string, { isEmbeddedWebView }: OrvoWebViewProps) {
  const navigation = use(NavigationContext);
  const locale = useAppSelector(({ user }) => user.locale);
  const report = useReport();
  const { pushUserToBrowser } = usePushUserToBrowser();
  const { tryOpenNativeDeepLink } = useOpenNativeDeepLink();
  const latest = useRef<Answer>(undefined);
  const [first, setFirst] = useState<Answer>();

  const handOver: Record<Destination, (url: string) => void> = {
    webView() {},
    app: tryOpenNativeDeepLink,
    otherApp: (url) =>
      isVeDezoZazLink(url) ? incomingAddresses.send(url).catch(console.warn) : leaveForBrowser(url),
    browser(url) {
      pushUserToBrowser(url);
      report(EventAction.WEBVIEW_URL_DISALLOWED, { url: redactAddress(url) });
    },
  };

  const decide = (url: string) => ({ url, destination: decideLoad(url, readUrlPolicy(locale)) });

  function follow(answer: Answer) {
    latest.current = answer;
    handOver[answer.destination](answer.url);
    return answer;
  }
  const judge = (url: string) => follow(decide(url));

  function settleFirst(answer: Answer) {
    // Leaves a screen that was opened only for this address, because it would stay empty.
    if (isHandedOver(answer.destination) && !isEmbeddedWebView) navigation?.goBack();
    setFirst(follow(answer));
  }
  // Android and browsers do not call `shouldStartLoad` for the first page.
  const judgeFirst = useEffectEvent((url: string) => settleFirst(decide(url)));
  useEffect(() => judgeFirst(firstUrl), [firstUrl]);

  // No host is allowed until the remote settings have loaded.
  const reconsiderRefusal = useEffectEvent(() => {
    if (first?.destination !== 'browser') return;
    const answer = decide(firstUrl);
    if (answer.destination !== 'browser') settleFirst(answer);
  });
  useEffect(() => subscribeToRemoteConfig(() => reconsiderRefusal()), []);

  return {
    /** Undefined until the first address has been checked. */
    firstDestination: first?.url === firstUrl ? first.destination : undefined,
    offerFirstInBrowser: () => pushUserToBrowser(firstUrl),
    /** Embedded content may come from any host. */
    shouldStartLoad: ({ url, isMainDocument }: LoadRequest) =>
      !isMainDocument || judge(url).destination === 'webView',
    /**
     * Called for loads that have already started. An address that `shouldStartLoad` has just
     * checked is not checked again.
     */
    mayGoOn: (url: string) =>
      (latest.current?.url === url ? latest.current : judge(url)).destination === 'webView',
  };
}
