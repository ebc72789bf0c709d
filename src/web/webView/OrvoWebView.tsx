import { pageNotAllowed } from 'config/copy/errors';
import { tv } from 'config/copy/tv';
import { KovaEnvironmentVariables } from 'config/settings';
import { LoadingAnimation } from 'design/spinners';
import { ErrorLayout, LoadingLayout, OfflineWarning, StatusLayout } from 'design/status';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvoWebViewPubSub } from './bridge/OrvoWebViewPubSub';
import { DebugDetails } from './debugBar/DebugDetails';
import type { OrvoWebViewProps } from './OrvoWebViewProps';
import { RecordedFrame } from './RecordedFrame';
import { useWebViewWiring } from './useWebViewWiring';

/** A page of the operator's web site, which knows the customer and can talk to the app. */
export const OrvoWebView = memo(function OrvoWebView(props: OrvoWebViewProps) {
  const { enablePubSub = true, showLoadingAnimation, disableBack, disableCookies } = props;
  const { view, page, frameProps, pubSub, retry, offerFirstInBrowser } = useWebViewWiring(props);
  // Whoever cannot go back needs another way out.
  const hideLogout = !disableBack;

  if (view === 'preparing') return <LoadingLayout />;
  if (view === 'offline') return <OfflineWarning />;
  if (view === 'handedOver') return null;
  if (view === 'refused') {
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

  return (
    <View style={styles.fill}>
      {showLoadingAnimation && page.isAwaited && (
        <LoadingAnimation text={tv.orvoWebViewAnimation.title} />
      )}
      {page.hasFailed && <ErrorLayout onPress={retry} hideLogout={hideLogout} />}
      {/* A frame whose page has failed still knows the way back. */}
      <View style={page.hasFailed ? styles.hidden : styles.fill} aria-hidden={page.hasFailed}>
        <RecordedFrame key={frameProps.uri} {...frameProps} isPrivate={disableCookies} />
      </View>
      {enablePubSub && <OrvoWebViewPubSub ref={pubSub} testID="orvo-web-view-pub-sub" />}
      {KovaEnvironmentVariables.WEBVIEW_DEBUG_ENABLED && <DebugDetails uri={frameProps.uri} />}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { height: 0, overflow: 'hidden' },
});
