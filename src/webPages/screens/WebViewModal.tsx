import { dynamicWebView } from 'config/copy/contentScreens';
import { ModalWithHeader } from 'design/frames';
import { ScreenRegistry } from 'helpers/screens';
import { isTrue } from 'helpers/values';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import { usePageHistory } from './usePageHistory';
import { useTrackPage } from './useTrackPage';
import { toWebViewProps, type WebModalParams } from './webPageParams';

type Props = {
  route: { params?: WebModalParams };
  onUrlChange?: (url: string) => void;
};

/** Shows a page of the operator's site in a modal. */
export function WebViewModal({ route: { params = {} }, onUrlChange }: Props) {
  const { title, testID, isFirstScreen = true } = params;
  const { page, canGoBack, goBack } = usePageHistory();
  useTrackPage(ScreenRegistry.WEB_VIEW_MODAL.analyticsKey, params);

  return (
    <ModalWithHeader
      title={title || dynamicWebView.fallbackTitle}
      isFirstScreen={isTrue(isFirstScreen) && !canGoBack}
      onGoBackHandle={goBack}
      disableScroll
      testID={testID}
    >
      <OrvoWebView {...toWebViewProps(params)} {...page} onUrlChange={onUrlChange} />
    </ModalWithHeader>
  );
}
