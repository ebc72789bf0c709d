import { ScreenWithWebView } from './ScreenWithWebView';
import type { WebPageParams } from './webPageParams';

export const WebViewScreen = ({ route }: { route: { params?: WebPageParams } }) => (
  <ScreenWithWebView {...route.params} />
);
