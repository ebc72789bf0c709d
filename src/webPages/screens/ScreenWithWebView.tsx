import { dynamicWebView } from 'config/copy/contentScreens';
import { ScreenWithHeader } from 'design/frames';
import { useThemedStyles } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import { createContainerStyles } from './createContainerStyles';
import { usePageHistory } from './usePageHistory';
import { useTrackPage } from './useTrackPage';
import { toWebViewProps, type WebPageParams } from './webPageParams';

type Props = WebPageParams & { onUrlChange?: (url: string) => void };

/** Shows a page of the operator's site as a screen of a hub. */
export function ScreenWithWebView({ onUrlChange, ...params }: Props) {
  const styles = useThemedStyles(createContainerStyles);
  const { page, goBack } = usePageHistory();
  useTrackPage(ScreenRegistry.WEB_VIEW_SCREEN.analyticsKey, params);

  return (
    <ScreenWithHeader
      title={params.title || dynamicWebView.fallbackTitle}
      goBack
      onGoBack={goBack}
      scrollEnabled={false}
      fullPage
      pageStyle={styles.container}
      innerPageStyle={styles.container}
      testID={params.testID}
    >
      <OrvoWebView {...toWebViewProps(params)} {...page} onUrlChange={onUrlChange} />
    </ScreenWithHeader>
  );
}
