import { KovaRemoteConfig } from 'config/remote';
import { environmentUrl } from 'config/urls';
import { useIsActive } from 'platform/appState/useIsActive';
import { buildSettings } from 'platform/buildSettings';
import { useIsConnected } from 'platform/network/useIsConnected';
import type {
  HttpError,
  LoadError,
  MessageEvent,
  PageEvent,
  WebFrameHandle,
  WebFrameProps,
} from 'platform/webFrame/port';
import { useRef, useState } from 'react';
import { consentCheckScript, loadStateScript, pageReadyScript } from './bridge/scripts';
import { useMessageHandler } from './bridge/useMessageHandler';
import { useAuthCookies } from './cookies/useAuthCookies';
import { decideView } from './decideView';
import { webViewFileDownloadManager } from './downloads/webViewFileDownloadManager';
import { generateUserAgentString } from './generateUserAgentString';
import type { OrvoWebViewProps } from './OrvoWebViewProps';
import { readAllowedHosts } from './policy/readUrlPolicy';
import { useLoadPolicy } from './policy/useLoadPolicy';
import { isOnAllowedHost } from './policy/validateUrl';
import { useReport } from './tracking/useReport';
import { useWebViewNavigationTracker } from './tracking/useWebViewNavigationTracker';
import { useBackNavigation } from './useBackNavigation';
import { useNavigationStateChange } from './useNavigationStateChange';
import { usePageState } from './usePageState';
import { useRefusedPage } from './useRefusedPage';
import { useStableHandler } from './useStableHandler';
import { useUninterruptedPage } from './useUninterruptedPage';
import { useVisitorAddress } from './useVisitorAddress';

// For errors below this status, the site shows a page of its own, which explains more than the app
// could.
const SERVER_ERROR = 500;

// A page whose process ends again within this many milliseconds is probably too large for the phone.
const SHORTEST_LIFE = 30_000;

/** Connects a frame to the cookies, the rules for loads, the page's messages and the tracker. */
export function useWebViewWiring(props: OrvoWebViewProps) {
  const { includeGeoCookie = true, disableCookies } = props;
  const frame = useRef<WebFrameHandle>(null);
  const report = useReport();
  const tracker = useWebViewNavigationTracker();

  const address = environmentUrl(props.url, props.urlParams, props.isDebugMode);
  const uri = useVisitorAddress(address);
  const refusedPage = useRefusedPage(frame);
  const { cookiesReady, getHeadersFor, prepareAgain } = useAuthCookies(
    address,
    props,
    refusedPage.noteNewCookies,
  );
  const { firstDestination, offerFirstInBrowser, notePage, shouldStartLoad, ...policy } =
    useLoadPolicy(address, props);
  const { isConnected } = useIsConnected();

  const page = usePageState();
  const [openUri, setOpenUri] = useState('');
  const isOpen = !!uri && uri === openUri && !page.isMissing;
  const view = decideView({ cookiesReady, isConnected, firstDestination, uri, isOpen });
  const shownUri = view === 'page' ? uri : '';
  if (shownUri !== openUri) {
    setOpenUri(shownUri);
    page.reset();
  }
  useUninterruptedPage(view === 'page' && !page.isMissing);

  const recoverWith = (command: 'goBack' | 'reload') => () => {
    if (page.hasCrashed) return prepareAgain();
    page.clearFailure();
    frame.current?.[command]();
  };
  const updateCanGoBack = useBackNavigation(props, {
    uri,
    isShown: view === 'page',
    isConnected,
    stepBack: recoverWith('goBack'),
  });
  const followPage = useNavigationStateChange(props, { frame, updateCanGoBack, ...policy });
  const { pubSub, webViewOnMessage } = useMessageHandler({
    onPageLoaded: page.markReady,
    onPageMoved: updateCanGoBack,
    onMessage: props.onMessage,
  });

  function handleMessage(event: MessageEvent) {
    // On phones, embedded content can post messages too, and it may come from any host.
    if (!isOnAllowedHost(event.url, readAllowedHosts())) return;
    webViewOnMessage(event);
    tracker.onMessage(event);
  }

  function webViewOnLoadStart(event: PageEvent) {
    refusedPage.startPage(event);
    // After a failed load, Android also reports a start, but of a page that is not loading.
    if (event.loading) page.markStarted();
    updateCanGoBack(event);
    props.onLoadStart?.(event);
  }

  function onLoadEnd(event: PageEvent) {
    notePage();
    updateCanGoBack(event);
    page.markLoadEnded();
    frame.current?.injectJavaScript(pageReadyScript(includeGeoCookie));
    if (KovaRemoteConfig.FEATURE_FLAG_ENABLE_SOURCEPOINT_WEB_LOGGING) {
      frame.current?.injectJavaScript(consentCheckScript(uri));
    }
  }

  const isActive = useIsActive();
  const [mustPrepare, setMustPrepare] = useState(false);
  if (view === 'offline' && !mustPrepare) setMustPrepare(true);
  // Wait until the customer is back and online, because the token may have expired by then. A hidden app
  // can end before it has stored a renewed token, and the old refresh token is no longer valid then.
  if (mustPrepare && isActive && isConnected) {
    setMustPrepare(false);
    prepareAgain();
  }
  const lastEnd = useRef(Number.NEGATIVE_INFINITY);
  function reopenPage() {
    const hasJustEnded = isActive && Date.now() - lastEnd.current < SHORTEST_LIFE;
    if (isActive) lastEnd.current = Date.now();
    if (hasJustEnded) page.markCrashed();
    else setMustPrepare(true);
  }
  function onError({ url }: LoadError) {
    // Android tries to load a refused address if the app was too slow, and then returns to the page.
    if (!policy.isRefused(url)) page.markFailed();
  }
  function onHttpError(error: HttpError) {
    refusedPage.readStatus(error);
    if (error.statusCode >= SERVER_ERROR) page.markFailed();
  }
  const download = (url: string) => webViewFileDownloadManager(url, getHeadersFor(url), report);

  const sendsHeader =
    !disableCookies && !KovaRemoteConfig.FEATURE_FLAG_DISABLE_DUPLICATE_WEBVIEW_COOKIES;
  const logsLoadStates = KovaRemoteConfig.FEATURE_FLAG_WEBVIEW_LOAD_STATE_LOGGING;

  const frameProps: WebFrameProps = {
    ref: frame,
    uri,
    headers: sendsHeader ? getHeadersFor(uri) : undefined,
    userAgent: generateUserAgentString(),
    isInspectable: buildSettings.ENABLE_WEBVIEW_DEBUGGING === 'true',
    mediaCapturePermissionGrantType: props.mediaCapturePermissionGrantType,
    scriptBeforeEachPage: logsLoadStates ? loadStateScript : undefined,
    onShouldStartLoad: useStableHandler(shouldStartLoad),
    onLoadStart: tracker.loadStart(useStableHandler(webViewOnLoadStart)),
    onLoadEnd: tracker.loadEnd(useStableHandler(onLoadEnd)),
    onNavigationStateChange: tracker.navigationStateChange(useStableHandler(followPage)),
    onMessage: useStableHandler(handleMessage),
    onError: tracker.error(useStableHandler(onError)),
    onHttpError: tracker.httpError(useStableHandler(onHttpError)),
    onContentProcessDidTerminate: tracker.contentProcessDidTerminate(useStableHandler(reopenPage)),
    onFileDownload: useStableHandler(download),
  };

  return {
    view,
    page,
    isConnected,
    frameProps,
    pubSub,
    retry: recoverWith('reload'),
    offerFirstInBrowser,
  };
}
