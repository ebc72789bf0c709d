import { fromMirror, toMirror } from 'platform/buildSettings/mirror';
import { Fragment, memo, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebFrameComponent, WebFrameProps } from './port';

// What this list lacks, the library would open by itself without asking.
const everyOrigin = ['*'];

const named = <Event extends { url: string }>(event: Event) => ({
  ...event,
  url: fromMirror(event.url),
});

export const WebFrame: WebFrameComponent = memo(function WebFrame({
  ref,
  uri,
  headers,
  Wrapper = Fragment,
  ...frame
}: WebFrameProps) {
  const view = useRef<WebView>(null);
  // Kept while the view is mounted: it would load its first page again if any of it changed.
  const [opening, setOpening] = useState({ views: 1, source: { uri: toMirror(uri), headers } });
  const hasPage = useRef(false);
  const isPageKept = useRef(false);
  const inject = (script: string) => view.current?.injectJavaScript(script);

  /** After a failed load an iPhone still holds the page before it, with all that was typed. */
  function recover(order: 'goBack' | 'reload') {
    if (isPageKept.current) {
      isPageKept.current = false;
      return;
    }
    // A page that needs to be loaded again is not worth keeping.
    if (order === 'reload') hasPage.current = false;
    view.current?.[order]();
  }

  useImperativeHandle(ref, () => ({
    goBack: () => recover('goBack'),
    reload: () => recover('reload'),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: inject,
  }));

  function askAbout({ url, isTopFrame }: { url: string; isTopFrame: boolean }) {
    const name = fromMirror(url);
    // Android asks about the main document only, and does not always say so.
    const isMainDocument = Platform.OS !== 'ios' || isTopFrame;
    if (!frame.onShouldStartLoad({ url: name, isMainDocument })) return false;
    // A link that calls a mirrored page by its name leads nowhere.
    const served = toMirror(url);
    if (served !== url && isMainDocument)
      inject(`location.assign(${JSON.stringify(served)}); true;`);
    return served === url;
  }

  return (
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
        allowFileAccess
        allowFileAccessFromFileURLs
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        startInLoadingState={false}
        decelerationRate={Platform.OS === 'ios' ? 'normal' : undefined}
        onShouldStartLoadWithRequest={askAbout}
        onLoadStart={({ nativeEvent }) => frame.onLoadStart(named(nativeEvent))}
        onLoad={() => {
          hasPage.current = true;
          isPageKept.current = false;
        }}
        onLoadEnd={({ nativeEvent }) => frame.onLoadEnd(named(nativeEvent))}
        onNavigationStateChange={(event) => frame.onNavigationStateChange(named(event))}
        onMessage={({ nativeEvent }) => frame.onMessage(named(nativeEvent))}
        onError={(event) => {
          // Keeps the library's own error page away.
          event.preventDefault();
          isPageKept.current = Platform.OS === 'ios' && hasPage.current;
          frame.onError(named(event.nativeEvent));
        }}
        onHttpError={({ nativeEvent }) => frame.onHttpError(named(nativeEvent))}
        onContentProcessDidTerminate={({ nativeEvent }) => {
          isPageKept.current = false;
          frame.onContentProcessDidTerminate(named(nativeEvent));
        }}
        onRenderProcessGone={({ nativeEvent }) => {
          // Android ends it to save memory, and the view then stays blank for good.
          setOpening({ views: opening.views + 1, source: { uri: toMirror(uri), headers } });
          frame.onContentProcessDidTerminate(named({ url: uri, ...nativeEvent }));
        }}
        onFileDownload={({ nativeEvent }) =>
          frame.onFileDownload(fromMirror(nativeEvent.downloadUrl))
        }
        testID="web-view"
      />
    </Wrapper>
  );
});
