import { ScreenHeader } from 'design/frames';
import { ErrorLayout } from 'design/status';
import { useThemedStyles } from 'design/theme';
import { screens } from 'helpers/analyticsKeys';
import { useIsConnected } from 'platform/network/useIsConnected';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import type { OrvoWebViewProps } from 'webPages/webView/OrvoWebViewProps';
import { createContainerStyles } from './createContainerStyles';
import { usePageHistory } from './usePageHistory';
import { useTrackPage } from './useTrackPage';

type Props = Pick<OrvoWebViewProps, 'onMessage' | 'openLinksInModal' | 'showLoadingAnimation'> & {
  title?: string;
  url?: string;
  testID: string;
  /**
   * Shows a back button in the header, in place of the account button, while there is a page to go
   * back to.
   */
  activateGoBackButton?: boolean;
  shouldSendAnalytics?: boolean;
};

/** Shows a page of the operator's site as the whole content of a tab. */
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
