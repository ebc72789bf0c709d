import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { Fragment, memo, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebFrameComponent, WebFrameProps } from './port';
import { isCoveredByKeyboard, ShrinkForKeyboard } from './ShrinkForKeyboard';

// The library opens any origin outside this list in the system browser, without asking the app.
const everyOrigin = ['*'];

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
  const inject = (script: string) => view.current?.injectJavaScript(script);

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
    // If this load fails too, the next attempt must load the page again.
    if (command === 'reload') hasPage.current = false;
    view.current?.[command]();
  }

  useImperativeHandle(ref, () => ({
    goBack: () => goBackOrReload('goBack'),
    reload: () => goBackOrReload('reload'),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: inject,
  }));

  function shouldStartLoad({ url, isTopFrame }: { url: string; isTopFrame: boolean }) {
    const publicUrl = fromMirror(url);
    // Android asks only about the main document, but does not always mark it as the top frame.
    const isMainDocument = Platform.OS !== 'ios' || isTopFrame;
    if (!frame.onShouldStartLoad({ url: publicUrl, isMainDocument })) return false;
    // A link with the public address of a mirrored page would fail, so load the mirror's address.
    const served = toMirror(url);
    if (served !== url && isMainDocument)
      inject(`location.assign(${JSON.stringify(served)}); true;`);
    return served === url;
  }

  const page = (
    <Wrapper>
      <WebView
        key={opening.views}
        ref={view}
        source={opening.source}
        originWhitelist={everyOrigin}
        userAgent={frame.userAgent}
        webviewDebuggingEnabled={frame.isInspectable}
        mediaCapturePermissionGrantType={frame.mediaCapturePermissionGrantType}
        injectedJavaScriptBeforeContentLoaded={frame.scriptBeforeEachPage}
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
        onLoadStart={({ nativeEvent }) => frame.onLoadStart(withPublicUrl(nativeEvent))}
        onLoad={() => {
          hasPage.current = true;
          isPageKept.current = false;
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
        onHttpError={({ nativeEvent }) => frame.onHttpError(withPublicUrl(nativeEvent))}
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
