import { broadbandProspect } from 'config/copy/broadband';
import { PodButton } from 'content/buttons';
import { StyleSheet } from 'react-native';
import { useWebview } from 'web/screens/useWebview';

/** How the web view is headed, and how it is reported. */
export type ShopPage = { title?: string; testID: string };

const broadbandShop: ShopPage = { testID: 'broadband-prospect-get-orvo-broadband' };

/** What a button does with the editors' address. Without one it does nothing. */
export function useOpenShopPage({ title = broadbandProspect.getOrvoBroadband, testID }: ShopPage) {
  const { generateWebviewNavigation } = useWebview();
  return (url: string) => {
    if (url) generateWebviewNavigation({ title, url, testID })();
  };
}

type Props = { analyticsElement: string; page?: ShopPage; testID?: string };

/** The ".cta" of the pod around it, which opens a page of the web shop. */
export function ShopButton({ page = broadbandShop, ...button }: Props) {
  const open = useOpenShopPage(page);
  return <PodButton {...button} ctaKey=".cta" containerStyle={fullWidth} onPress={open} />;
}

export const { fullWidth } = StyleSheet.create({ fullWidth: { marginHorizontal: 0 } });
