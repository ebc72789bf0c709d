import { broadbandProspect } from 'config/copy/broadband';
import { PodButton } from 'content/buttons';
import { fullWidth } from 'design/buttons';
import { useWebview } from 'webPages/screens/useWebview';

/** The title of the web view, and its test id. */
export type ShopPage = { title?: string; testID: string };

const broadbandShop: ShopPage = { testID: 'broadband-prospect-get-orvo-broadband' };

/**
 * Returns a function that opens a URL from the CMS in a web view. Does nothing if the URL is empty.
 */
export function useOpenShopPage({ title = broadbandProspect.getOrvoBroadband, testID }: ShopPage) {
  const { generateWebviewNavigation } = useWebview();
  return (url: string) => {
    if (url) generateWebviewNavigation({ title, url, testID })();
  };
}

type Props = { analyticsElement: string; page?: ShopPage; testID?: string };

/** Renders the button ".cta" of the surrounding content pod, which opens a page of the web shop. */
export function ShopButton({ page = broadbandShop, ...button }: Props) {
  const open = useOpenShopPage(page);
  return <PodButton {...button} ctaKey=".cta" containerStyle={fullWidth} onPress={open} />;
}
