import { dynamicWebView } from 'config/copy/contentScreens';
import { ModalWithHeader } from 'design/frames';
import { isTrue } from 'helpers/values';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import { usePageHistory } from './usePageHistory';
import type { Switch } from './webPageParams';

type Props = { route: { params?: { title?: string; actionURL?: string; isDebugMode?: Switch } } };

/** Shows the web page that a link leads to. */
export function DynamicWebViewScreen({ route }: Props) {
  const { title, actionURL = '/', isDebugMode } = route.params ?? {};
  const { page, canGoBack, goBackInPage } = usePageHistory();

  return (
    <ModalWithHeader
      title={title || dynamicWebView.fallbackTitle}
      isFirstScreen={!canGoBack}
      onGoBackHandle={goBackInPage}
    >
      <OrvoWebView {...page} url={actionURL} isDebugMode={isTrue(isDebugMode)} />
    </ModalWithHeader>
  );
}
