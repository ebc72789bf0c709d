import { pageNotAllowed } from 'config/copy/errors';
import { tv } from 'config/copy/tv';
import { KovaEnvironmentVariables } from 'config/settings';
import { LoadingAnimation } from 'design/spinners';
import { ErrorLayout, LoadingLayout, OfflineWarning, StatusLayout } from 'design/status';
import { memo } from 'helpers/memo';
import { StyleSheet, View } from 'react-native';
import { OrvoWebViewPubSub } from './bridge/OrvoWebViewPubSub';
import { DebugDetails } from './debugBar/DebugDetails';
import type { OrvoWebViewProps } from './OrvoWebViewProps';
import { RecordedFrame } from './RecordedFrame';
import { useWebViewWiring } from './useWebViewWiring';

/**
 * Shows a page of the operator's web site. The page receives the customer's cookies and can send
 * messages to the app.
 */
export const OrvoWebView = memo(function OrvoWebView(props: OrvoWebViewProps) {
  const { enablePubSub = true, showLoadingAnimation, disableBack, disableCookies } = props;
  const { view, page, isConnected, frameProps, pubSub, retry, offerFirstInBrowser } =
    useWebViewWiring(props);
  // Error pages offer a sign-out if the customer cannot go back.
  const hideLogout = !disableBack;

  if (view === 'preparing') return <LoadingLayout />;
  if (view === 'offline') return <OfflineWarning />;
  if (view === 'openedElsewhere') return null;
  if (view === 'blocked') {
    return (
      <StatusLayout
        title={pageNotAllowed.title}
        bodyText={pageNotAllowed.body}
        buttonText={pageNotAllowed.button}
        onPress={offerFirstInBrowser}
        hideLogout={hideLogout}
        testID="page-not-allowed"
      />
    );
  }

  const isCovered = page.hasFailed || !isConnected;
  return (
    <View style={styles.fill}>
      {showLoadingAnimation && page.isFirstPageLoading && !isCovered && (
        <LoadingAnimation text={tv.orvoWebViewAnimation.title} />
      )}
      {/* A covered page stays mounted, so it keeps its size, its history and the customer's input. */}
      <View
        // Otherwise, React Native would move the web view to another parent when the style changes.
        collapsable={false}
        style={isCovered ? styles.covered : styles.fill}
        aria-hidden={isCovered}
      >
        <RecordedFrame
          key={frameProps.uri}
          {...frameProps}
          isCovered={isCovered}
          isPrivate={disableCookies}
        />
      </View>
      {!isConnected && <OfflineWarning />}
      {isConnected && page.hasFailed && <ErrorLayout onPress={retry} hideLogout={hideLogout} />}
      {enablePubSub && <OrvoWebViewPubSub ref={pubSub} testID="orvo-web-view-pub-sub" />}
      {KovaEnvironmentVariables.WEBVIEW_DEBUG_ENABLED && <DebugDetails uri={frameProps.uri} />}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  covered: { ...StyleSheet.absoluteFill, opacity: 0 },
});
