import { ModalWithHeader } from 'design/frames';
import { toWebViewProps, type WebPageParams } from 'web/screens/webPageParams';
import { OrvoWebView } from 'web/webView/OrvoWebView';

type Params = Pick<
  WebPageParams,
  'title' | 'url' | 'testID' | 'disableCookies' | 'enableOrvoAssistant'
>;

/** Its arrow leads back to the explanation, its cross out of both. */
export const CustomerGuidanceWebViewModal = ({
  route: { params = {} },
}: {
  route: { params?: Params };
}) => (
  <ModalWithHeader title={params.title} disableScroll testID={params.testID}>
    <OrvoWebView {...toWebViewProps(params)} />
  </ModalWithHeader>
);
