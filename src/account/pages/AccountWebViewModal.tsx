import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { ErrorLayout } from 'design/status';
import { screens } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { usePageHistory } from 'webPages/screens/usePageHistory';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import { appendPath } from './appendPath';

type Props = { route: { params?: { title?: string; contentKey?: string; urlPath?: string } } };

/**
 * Shows one of the account's pages on the website. The page's URL comes from the content service.
 */
export function AccountWebViewModal({ route }: Props) {
  const { title, contentKey = '', urlPath } = route.params ?? {};
  const { page, goBack } = usePageHistory();

  return (
    <CmsModal
      cmsKey={ScreenRegistry.MY_ACCOUNT_WEB_VIEW_MODAL}
      title={title}
      trackedScreen={`${screens.webview}-${contentKey}`}
      // In "My messages", Back returns to the previous web page, because an open message has no
      // link to the list of messages.
      onGoBackHandle={contentKey === 'myMessages' ? goBack : undefined}
      disableScroll
    >
      <Pod podKey={`.${contentKey}`} alwaysRender>
        {({ getCtaByIndex }) => {
          const url = getCtaByIndex(0)?.url;
          if (!url) return <ErrorLayout hideLogout />;
          return <OrvoWebView url={appendPath(url, urlPath)} {...page} />;
        }}
      </Pod>
    </CmsModal>
  );
}
