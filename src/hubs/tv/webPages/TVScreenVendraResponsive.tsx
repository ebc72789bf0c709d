import { tv } from 'config/copy/tv';
import { EmbeddedWebView } from 'webPages/screens/EmbeddedWebView';
import { useTrackWebHub } from './useTrackWebHub';

/** Shows the web shop's page as the hub of a TV customer. */
export function TVScreenVendraResponsive({ url }: { url?: string }) {
  useTrackWebHub(url);
  return (
    <EmbeddedWebView
      title={tv.title}
      url={url}
      activateGoBackButton
      showLoadingAnimation
      shouldSendAnalytics={false}
      testID="lumira"
    />
  );
}
