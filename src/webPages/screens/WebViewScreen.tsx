import { useVisitKey } from 'design/navigation/useVisitKey';
import { ScreenWithWebView } from './ScreenWithWebView';
import type { WebPageParams } from './webPageParams';

/**
 * Shows a page in the TV tab. Loads it anew each time it is opened, even if the address is the same: the
 * customer may have moved on to another page since, or changed the basket that the page shows.
 */
export const WebViewScreen = ({ route: { params } }: { route: { params?: WebPageParams } }) => (
  <ScreenWithWebView key={useVisitKey(params)} {...params} />
);
