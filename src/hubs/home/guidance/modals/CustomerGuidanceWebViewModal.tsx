import { ModalWithHeader } from 'design/frames';
import { toWebViewProps, type WebPageParams } from 'webPages/screens/webPageParams';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';

type Params = Pick<
  WebPageParams,
  'title' | 'url' | 'testID' | 'disableCookies' | 'enableOrvoAssistant'
>;

/** The back arrow returns to the explanation. The close button closes both. */
export const CustomerGuidanceWebViewModal = ({
  route: { params = {} },
}: {
  route: { params?: Params };
}) => (
  <ModalWithHeader title={params.title} disableScroll testID={params.testID}>
    <OrvoWebView {...toWebViewProps(params)} />
  </ModalWithHeader>
);
