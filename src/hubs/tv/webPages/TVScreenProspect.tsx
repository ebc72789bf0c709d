import { tv } from 'config/copy/tv';
import { ScreenWithLoading } from 'design/frames';
import { EmbeddedWebView } from 'webPages/screens/EmbeddedWebView';
import { useTrackWebHub } from './useTrackWebHub';
import { type Buyer, useZeltPurchaseRefresh } from './useZeltPurchaseRefresh';

/** Shows the website's sales page, for people who do not have TV. */
export function TVScreenProspect({ url, ...buyer }: Buyer & { url?: string }) {
  const { processProspectWebEvent, isRefreshingPackages } = useZeltPurchaseRefresh(buyer);
  useTrackWebHub(url);

  if (isRefreshingPackages) {
    return <ScreenWithLoading title={tv.title} message={tv.refreshingPackages.message} />;
  }
  return (
    <EmbeddedWebView
      title={tv.title}
      url={url}
      onMessage={({ data }) => processProspectWebEvent(data)}
      openLinksInModal
      shouldSendAnalytics={false}
      testID="prospect"
    />
  );
}
