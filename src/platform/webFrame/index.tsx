import { memo } from 'helpers/memo';
import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { Fragment, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import { fromIntent } from './fromIntent';
import type { WebFrameComponent, WebFrameProps } from './port';
import { isCoveredByKeyboard, ShrinkForKeyboard } from './ShrinkForKeyboard';
import { useLoadEvents } from './useLoadEvents';

// The library opens any origin outside this list in the system browser, without asking the app.
const everyOrigin = ['*'];

/**
 * Removes the form from the history if the page came from one. Otherwise, Back or a retry would send
 * the form again, and the customer could pay twice. Runs once in each document, because Android
 * reports the change of the history as another load.
 */
const forgetFormScript = `if (!window.hasForgottenForm) {
  window.hasForgottenForm = true;
  History.prototype.replaceState.call(history, history.state, '');
} true;`;

/** Takes the open page out of the keyboard's reach, or returns it. */
const inertScript = (isInert = false) => `document.documentElement.inert = ${isInert}; true;`;

type LoadRequest = WebViewNavigation & { isTopFrame: boolean };

const toPublicUrl = (url: string) => fromMirror(fromIntent(url));
const withPublicUrl = <Event extends { url: string }>(event: Event) => ({
  ...event,
  url: toPublicUrl(event.url),
});

export const WebFrame: WebFrameComponent = memo(function WebFrame(props: WebFrameProps) {
  const { ref, uri, headers, isCovered, Wrapper = Fragment, ...frame } = useLoadEvents(props);
  const view = useRef<WebView>(null);
  // Stays the same while the view is mounted, because any change would load the first page again.
  const [source] = useState({ uri: toMirror(uri), headers });
  /**
   * "covered" if a load has failed on an iPhone. The web view then still contains the previous page,
   * with everything that the customer typed.
   */
  const openPage = useRef<'none' | 'shown' | 'covered'>('none');
  const inject = (script: string) => view.current?.injectJavaScript(script);

  // Also runs in embedded pages, such as a bank's check, which Android does not support.
  const scriptBeforeEachPage =
    Platform.OS === 'ios'
      ? `${forgetFormScript} if (window === top) { ${frame.scriptBeforeEachPage ?? ''} }`
      : frame.scriptBeforeEachPage;

  // `display: none` would hide the page from the keyboard too, but iPhones would unmount the view.
  useEffect(() => {
    if (!isCovered) return;
    view.current?.injectJavaScript(inertScript(true));
    return () => view.current?.injectJavaScript(inertScript(false));
  }, [isCovered]);

  function goBackOrReload(command: 'goBack' | 'reload') {
    if (openPage.current === 'covered') {
      // The page becomes visible when the app hides the error.
      openPage.current = 'shown';
      return;
    }
    // If this load fails too, the next attempt must load the page again.
    if (command === 'reload') openPage.current = 'none';
    view.current?.[command]();
  }

  useImperativeHandle(ref, () => ({
    goBack: () => goBackOrReload('goBack'),
    reload: () => goBackOrReload('reload'),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: inject,
  }));

  function shouldStartLoad({ url, isTopFrame, navigationType }: LoadRequest) {
    // Android does not say whether it asks about the main document. Of embedded content, it only asks
    // about addresses that are not http, such as the data of an advertisement.
    const isMainDocument = Platform.OS === 'ios' ? isTopFrame : !/^(data|blob):/i.test(url);
    if (!frame.onShouldStartLoad({ url: toPublicUrl(url), isMainDocument })) return false;
    // Despite the changed history, an iPhone's own reload would send the form. The page's does not.
    if (navigationType === 'formresubmit') {
      inject('location.reload(); true;');
      return false;
    }
    // The view itself can load neither an intent nor the public address of a mirrored page.
    const served = toMirror(fromIntent(url));
    if (served !== url && isMainDocument)
      inject(`location.assign(${JSON.stringify(served)}); true;`);
    return served === url;
  }

  // An iPhone no longer knows the page's address.
  const endPage = ({ url }: { url: string }) =>
    frame.onContentProcessDidTerminate({ url: fromMirror(url || uri) });

  const page = (
    <Wrapper>
      <WebView<unknown>
        ref={view}
        source={source}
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
          // Also runs in Android's error page, whose reload would send a failed form again.
          if (Platform.OS === 'android') inject(forgetFormScript);
          frame.onLoadStart(withPublicUrl(nativeEvent));
        }}
        onLoad={() => {
          openPage.current = 'shown';
          // On Back, an iPhone restores a page as it was when the customer left. If it was covered then,
          // it would not respond to touches either.
          inject(inertScript(isCovered));
        }}
        onLoadEnd={({ nativeEvent }) => frame.onLoadEnd(withPublicUrl(nativeEvent))}
        onNavigationStateChange={(event) => frame.onNavigationStateChange(withPublicUrl(event))}
        onMessage={({ nativeEvent }) => frame.onMessage(withPublicUrl(nativeEvent))}
        onError={(event) => {
          // Prevents the library's own error page.
          event.preventDefault();
          if (Platform.OS === 'ios' && openPage.current === 'shown') openPage.current = 'covered';
          frame.onError(withPublicUrl(event.nativeEvent));
        }}
        onHttpError={({ nativeEvent }) => frame.onHttpError(withPublicUrl(nativeEvent))}
        onContentProcessDidTerminate={({ nativeEvent }) => endPage(nativeEvent)}
        onRenderProcessGone={({ nativeEvent }) => endPage({ url: uri, ...nativeEvent })}
        onFileDownload={({ nativeEvent }) =>
          frame.onFileDownload(fromMirror(nativeEvent.downloadUrl))
        }
        testID="web-view"
      />
    </Wrapper>
  );
  return isCoveredByKeyboard() ? <ShrinkForKeyboard>{page}</ShrinkForKeyboard> : page;
});
