import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { Fragment, memo, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import type { HttpError, WebFrameComponent, WebFrameProps } from './port';
import { isCoveredByKeyboard, ShrinkForKeyboard } from './ShrinkForKeyboard';

// The library opens any origin outside this list in the system browser, without asking the app.
const everyOrigin = ['*'];

/**
 * If the open page came from a form, Back and a reload then open its address without the form. Runs
 * once in each document, because Android reports the change of the history as another load.
 */
const forgetFormScript = `if (!window.hasForgottenForm) {
  window.hasForgottenForm = true;
  History.prototype.replaceState.call(history, history.state, '');
} true;`;
const reloadScript = `${forgetFormScript} location.reload(); true;`;

type LoadRequest = WebViewNavigation & { isTopFrame: boolean };

const withPublicUrl = <Event extends { url: string }>(event: Event) => ({
  ...event,
  url: fromMirror(event.url),
});

export const WebFrame: WebFrameComponent = memo(function WebFrame({
  ref,
  uri,
  headers,
  isCovered,
  Wrapper = Fragment,
  ...frame
}: WebFrameProps) {
  const view = useRef<WebView>(null);
  // Stays the same while the view is mounted, because any change would load the first page again.
  const [opening, setOpening] = useState({ views: 1, source: { uri: toMirror(uri), headers } });
  const hasPage = useRef(false);
  const isPageKept = useRef(false);
  /** On Android, whether the next page can come from a form. */
  const isFromForm = useRef(false);
  /** The status of the next page, which Android reports before the page's start. */
  const earlyStatus = useRef<HttpError>(undefined);
  const inject = (script: string) => view.current?.injectJavaScript(script);

  // On Back, an iPhone sends a form again without asking, and the customer could pay twice. That must
  // not happen either if they left the page before it had loaded, or if a bank's form is embedded.
  const scriptBeforeEachPage =
    Platform.OS === 'ios'
      ? `${forgetFormScript} if (window === top) { ${frame.scriptBeforeEachPage ?? ''} }`
      : frame.scriptBeforeEachPage;

  // `display: none` would hide the page from the keyboard too, but iPhones would unmount the view.
  useEffect(() => {
    if (!isCovered) return;
    const setInert = (isInert: boolean) =>
      view.current?.injectJavaScript(`document.documentElement.inert = ${isInert}; true;`);
    setInert(true);
    return () => setInert(false);
  }, [isCovered]);

  /**
   * Goes back or reloads. Does nothing after a failed load on an iPhone, because the web view still
   * contains the previous page with everything that the customer typed. That page becomes visible
   * when the app hides the error.
   */
  function goBackOrReload(command: 'goBack' | 'reload') {
    if (isPageKept.current) {
      isPageKept.current = false;
      return;
    }
    if (command === 'reload') {
      // If this load fails too, the next attempt must load the page again.
      hasPage.current = false;
      // Android refuses to reload a page that came from a form, and does not report the refusal.
      if (Platform.OS === 'android') inject(reloadScript);
    }
    view.current?.[command]();
  }

  useImperativeHandle(ref, () => ({
    goBack: () => goBackOrReload('goBack'),
    reload: () => goBackOrReload('reload'),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: inject,
  }));

  function shouldStartLoad({ url, isTopFrame, navigationType }: LoadRequest) {
    const publicUrl = fromMirror(url);
    // Android does not say whether it asks about the main document. Of embedded content, it only asks
    // about addresses that are not http, such as the data of an advertisement.
    const isMainDocument = Platform.OS === 'ios' ? isTopFrame : !/^(data|blob):/i.test(url);
    if (!frame.onShouldStartLoad({ url: publicUrl, isMainDocument })) return false;
    // A reload on an iPhone would send the form again, too.
    if (navigationType === 'formresubmit' && isMainDocument) {
      inject(reloadScript);
      return false;
    }
    if (isMainDocument) isFromForm.current = false;
    // A link with the public address of a mirrored page would fail, so load the mirror's address.
    const served = toMirror(url);
    if (served !== url && isMainDocument)
      inject(`location.assign(${JSON.stringify(served)}); true;`);
    return served === url;
  }

  const page = (
    <Wrapper>
      <WebView<unknown>
        key={opening.views}
        ref={view}
        source={opening.source}
        originWhitelist={everyOrigin}
        userAgent={frame.userAgent}
        webviewDebuggingEnabled={frame.isInspectable}
        mediaCapturePermissionGrantType={frame.mediaCapturePermissionGrantType}
        injectedJavaScriptBeforeContentLoaded={scriptBeforeEachPage}
        injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
        injectedJavaScript={frame.scriptAfterEachPage}
        setSupportMultipleWindows={false}
        sharedCookiesEnabled={false}
        incognito={false}
        cacheEnabled={false}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        startInLoadingState={false}
        decelerationRate={Platform.OS === 'ios' ? 'normal' : undefined}
        onShouldStartLoadWithRequest={shouldStartLoad}
        onLoadStart={({ nativeEvent }) => {
          frame.onLoadStart(withPublicUrl(nativeEvent));
          if (earlyStatus.current) frame.onHttpError(earlyStatus.current);
          earlyStatus.current = undefined;
        }}
        onLoad={() => {
          hasPage.current = true;
          isPageKept.current = false;
          if (isFromForm.current) inject(forgetFormScript);
          // Android asks the app about every new page, except those that come from a form.
          isFromForm.current = Platform.OS === 'android';
        }}
        onLoadEnd={({ nativeEvent }) => frame.onLoadEnd(withPublicUrl(nativeEvent))}
        onNavigationStateChange={(event) => frame.onNavigationStateChange(withPublicUrl(event))}
        onMessage={({ nativeEvent }) => frame.onMessage(withPublicUrl(nativeEvent))}
        onError={(event) => {
          // Prevents the library's own error page.
          event.preventDefault();
          isPageKept.current = Platform.OS === 'ios' && hasPage.current;
          frame.onError(withPublicUrl(event.nativeEvent));
        }}
        onHttpError={({ nativeEvent }) => {
          const error = withPublicUrl(nativeEvent);
          if (Platform.OS === 'android') earlyStatus.current = error;
          else frame.onHttpError(error);
        }}
        onContentProcessDidTerminate={({ nativeEvent }) => {
          isPageKept.current = false;
          frame.onContentProcessDidTerminate(withPublicUrl(nativeEvent));
        }}
        onRenderProcessGone={({ nativeEvent }) => {
          // Android ended the page's process to save memory. This view would stay blank, so mount a
          // new one.
          setOpening({ views: opening.views + 1, source: { uri: toMirror(uri), headers } });
          frame.onContentProcessDidTerminate(withPublicUrl({ url: uri, ...nativeEvent }));
        }}
        onFileDownload={({ nativeEvent }) =>
          frame.onFileDownload(fromMirror(nativeEvent.downloadUrl))
        }
        testID="web-view"
      />
    </Wrapper>
  );
  return isCoveredByKeyboard() ? <ShrinkForKeyboard>{page}</ShrinkForKeyboard> : page;
});
