import { areZtr40FeaturesEnabled } from 'core/homeWifi/areZtr40FeaturesEnabled';
import { BroadbandTechnologyTypes, type ProductsCollection } from 'core/products';
import { EN_GB, EN_IE } from 'helpers/locales';
import { OOPS, type screens } from './data/screens';

type Customer = { products?: ProductsCollection; locale: string };

/** Returns the first step of the guide for the customer's hub and line. The first match applies. */
export function getLandingPageForProduct({ products, locale }: Customer): keyof typeof screens {
  if (areZtr40FeaturesEnabled(products)) {
    // The replaced hub can still be active.
    if (products?.hasInactiveHubNova || products?.isHubNovaActiveOrPreactive)
      return 'SETTINGS_WILL_BE_COPIED';
    if (locale === EN_GB) return 'WHAT_YOU_NEED';
    return locale === EN_IE ? 'ROI_WHAT_YOU_NEED' : OOPS;
  }

  switch (products?.broadbandTechnologyType) {
    case BroadbandTechnologyTypes.FTTP:
      return products.isHubNovaActiveOrPreactive ? 'FTTP_PORT_WHAT_YOU_NEED' : OOPS;
    case BroadbandTechnologyTypes.FTTC:
      return 'FTTC_INSTALLATION';
    case BroadbandTechnologyTypes.SOGEA:
      return 'SOGEA_INSTALLATION';
    default:
      return OOPS;
  }
}
