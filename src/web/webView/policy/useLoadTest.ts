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

/** Keeps a web view on the operator's pages, and sends every other address where it belongs. */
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
    // A screen that was opened for this address alone would stay behind, empty.
    if (isHandedOver(answer.destination) && !isEmbeddedWebView) navigation?.goBack();
    setFirst(follow(answer));
  }
  // Android and browsers do not ask about the first page.
  const judgeFirst = useEffectEvent((url: string) => settleFirst(decide(url)));
  useEffect(() => judgeFirst(firstUrl), [firstUrl]);

  // Until the remote settings have been fetched, no host is allowed.
  const reconsiderRefusal = useEffectEvent(() => {
    if (first?.destination !== 'browser') return;
    const answer = decide(firstUrl);
    if (answer.destination !== 'browser') settleFirst(answer);
  });
  useEffect(() => subscribeToRemoteConfig(() => reconsiderRefusal()), []);

  return {
    /** Absent until the first address has been judged. */
    firstDestination: first?.url === firstUrl ? first.destination : undefined,
    offerFirstInBrowser: () => pushUserToBrowser(firstUrl),
    /** What a page embeds may come from anywhere. */
    shouldStartLoad: ({ url, isMainDocument }: LoadRequest) =>
      !isMainDocument || judge(url).destination === 'webView',
    /** For a load that is under way: one that was asked about keeps its answer. */
    mayGoOn: (url: string) =>
      (latest.current?.url === url ? latest.current : judge(url)).destination === 'webView',
  };
}
