import { tv } from 'config/copy/tv';
import { useRemoteSetting } from 'config/remote';
import type { Package } from 'design/packages';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { getProductType } from 'shop/catalogue/chips';
import { SPORTS_SCIDS } from 'shop/catalogue/productKeys';
import { getStylesForStatus } from 'shop/portfolio/getStylesForStatus';
import type { PortfolioItem } from 'shop/portfolio/transformPortfolio';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';
import { isProductDescriptionPageEnabled } from 'webPages/actions/catalogue/productPages';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';
import { getShopUrl } from '../shared/shopLinks';

/**
 * Returns a row for each product. A press opens the product's page in the app. If it has none, the
 * press opens the web shop, scrolled to the product.
 */
export function useClickablePortfolio(items: readonly PortfolioItem[]): Package[] {
  const { nav } = useVendraNavigation();
  const crossSell = useExperiment(ExperimentNames.TV_ENABLE_CROSSSELL_CAROUSEL_ON_PDP);
  const areAllClickable = useRemoteSetting('FEATURE_FLAG_ENABLE_CLICKABLE_PORTFOLIO_ITEMS');
  const arePagesOn = useRemoteSetting('FEATURE_FLAG_ENABLE_PRODUCT_DESCRIPTION_PAGE_NAVIGATION');

  return items.map(({ reference, suid, heading, thumbnail, subcopyList, status }) => {
    const productId = suid || reference;
    const hasPage = arePagesOn && isProductDescriptionPageEnabled(productId, true, []);

    const open = () =>
      nav({
        title: tv.title,
        url: getShopUrl(getProductType(reference), reference, reference),
        testID: `${reference}-web-nav`,
        owned: true,
        reference: productId,
        pdpTitle: heading,
        pdpExperiments: [],
      });

    return {
      heading,
      subtitle: subcopyList[0]?.text,
      subtitleStyles: { color: getStylesForStatus(status).colour },
      media: thumbnail?.url ? { source: { uri: thumbnail.url } } : undefined,
      analyticsElement: toAnalyticsElement(reference),
      onPress: hasPage || areAllClickable ? open : undefined,
      showCrossSellTag: hasPage && SPORTS_SCIDS.includes(productId) && !!crossSell?.isDecisionOn,
      testID: productId,
    };
  });
}
