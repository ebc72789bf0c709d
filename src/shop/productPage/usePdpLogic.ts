import { useNavigation, useRoute } from '@react-navigation/native';
import { TV_SCIDS } from 'core/products/tvProducts';
import { getScreenConfig, ScreenNames, ScreenRegistry } from 'helpers/screens';
import { extractBaseProductKey, resolveProductKey } from '../catalogue/productKeys';
import {
  type CatalogueOption,
  getFreeTrialOffer,
  getOwnedProduct,
} from '../options/catalogueOptions';

/** The request for satellite Cinema must include Sports. */
export function resolveCatalogueQueryProducts(reference: string) {
  const country = Object.values(TV_SCIDS).find(({ MOV_COMP }) => MOV_COMP === reference);
  return country ? [{ reference }, { reference: country.SP_COMP_ALL }] : [{ reference }];
}

export function usePdpRoute() {
  const params: { reference?: string; pdpTitle?: string } | undefined = useRoute().params;
  const { reference = '', pdpTitle: screenTitle = '' } = params ?? {};
  return { reference, products: resolveCatalogueQueryProducts(reference), screenTitle };
}

/** Returns the content keys of a product and its page. All variants of a product share one page. */
export function usePdpLogic(reference: string, groups?: readonly string[]) {
  const { navigate } = useNavigation();
  const productKey = resolveProductKey(reference, groups);
  const pageKey = `zuviz3.tvscreen.product-details.${extractBaseProductKey(productKey)}`;

  const openChannelList = () =>
    navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, {
      screen: ScreenNames.CHANNEL_LIST_MODAL,
      params: { pageKey, productKey },
    });

  return { pageKey, productKey, openChannelList };
}

/** Returns an empty string until the options have loaded. */
export function getPageAnalyticsKey(reference: string, options: readonly CatalogueOption[] = []) {
  if (options.length === 0) return '';
  const { analyticsKey } = getScreenConfig(
    getOwnedProduct(options)
      ? ScreenRegistry.TV_PRODUCT_DESCRIPTION_OWNED_SCREEN
      : ScreenRegistry.TV_PRODUCT_DESCRIPTION_UNOWNED_SCREEN,
  );
  return `${analyticsKey}-${reference}${getFreeTrialOffer(options) ? '_FREE_TRIAL' : ''}`;
}
