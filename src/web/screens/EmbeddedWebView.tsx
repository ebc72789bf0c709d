import { ScreenHeader } from 'design/frames';
import { ErrorLayout } from 'design/status';
import { useThemedStyles } from 'design/theme';
import { screens } from 'helpers/analyticsKeys';
import { useIsConnected } from 'platform/network/useIsConnected';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OrvoWebView } from 'web/webView/OrvoWebView';
import type { OrvoWebViewProps } from 'web/webView/OrvoWebViewProps';
import { createContainerStyles } from './createContainerStyles';
import { usePageHistory } from './usePageHistory';
import { useTrackPage } from './useTrackPage';

type Props = Pick<OrvoWebViewProps, 'onMessage' | 'openLinksInModal' | 'showLoadingAnimation'> & {
  title?: string;
  url?: string;
  testID: string;
  /** The header offers the way back while there is one, in place of the way to the account. */
  activateGoBackButton?: boolean;
  shouldSendAnalytics?: boolean;
};

/** A page of the operator's site as all that a tab shows. */
export function EmbeddedWebView({
  title,
  url,
  testID,
  activateGoBackButton = false,
  shouldSendAnalytics = true,
  ...switches
}: Props) {
  const styles = useThemedStyles(createContainerStyles);
  const { isConnected } = useIsConnected();
  const { page, canGoBack, goBackInPage } = usePageHistory();
  useTrackPage(screens.embeddedWebView, { url, testID, isTracked: shouldSendAnalytics });

  return (
    <SafeAreaView
      edges={['top', 'left', 'right']}
      style={styles.container}
      testID={`${testID}-embedded-web-view`}
    >
      {isConnected && (
        <ScreenHeader
          title={title}
          goBack={activateGoBackButton && canGoBack}
          onGoBack={goBackInPage}
        />
      )}
      {url ? (
        <OrvoWebView {...switches} {...page} url={url} isEmbeddedWebView />
      ) : (
        <ErrorLayout hideLogout />
      )}
    </SafeAreaView>
  );
}
