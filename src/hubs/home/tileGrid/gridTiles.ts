import { homeTileGrid as titles } from 'config/copy/home';
import { environmentUrl } from 'config/urls';
import type { ContentCta } from 'core/content';
import type { UserProduct } from 'core/customer/useGetUserProducts';
import type { Destination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';

const BILL = 'zuviz3.homePage.grid.billsAndPayment';
const SERVICE_CHECKER = 'zuviz3.homePage.grid.serviceChecker';
const STATUS_POD = 'zuviz3.homePage.grid.serviceCheckerTile';
export const STATUS_CTA = `${STATUS_POD}.cta`;
// Unlike the keys of their pods, the keys of these buttons do not contain "grid".
const SETTINGS = 'zuviz3.homePage.productSettings';
const PRODUCTS = 'zuviz3.homePage.yourProducts';

/** Returns the pods of the grid, in display order. */
export const getHomeTileGridPodKeys = ({ showRagTile }: { showRagTile: boolean }) => [
  { podKey: BILL, analyticsElement: 'bill-and-payments' },
  { podKey: 'zuviz3.homePage.grid.yourProducts', analyticsElement: 'your-products' },
  { podKey: 'zuviz3.homePage.grid.productSettings', analyticsElement: 'product-settings' },
  showRagTile
    ? { podKey: STATUS_POD, analyticsElement: 'rag-service-tile' }
    : { podKey: SERVICE_CHECKER, analyticsElement: 'check-your-services' },
];

/** Returns a filter for the buttons that a customer with these products sees as tiles. */
export function homepageGridCtaMatchesUserProducts(products: readonly UserProduct[]) {
  // Customers with several products, or with none, see the tile for TV over the internet.
  const pictured = products.length === 1 ? products[0] : 'zelt';
  const keys = [BILL, SERVICE_CHECKER, STATUS_CTA, `${PRODUCTS}.${pictured}`];

  return ({ key }: Pick<ContentCta, 'key'>, index: number) =>
    keys.includes(key) || (key.includes(SETTINGS) && index === 0);
}

const webPage = (title: string, url: string, testID: string, more?: object): Destination => [
  ScreenNames.WEB_VIEW_MODAL,
  { title, url: environmentUrl(url), testID, ...more },
];

export const getHelpDestination = (url?: string) =>
  webPage(titles.getHelp, url || '/help', 'help-modal', { enableOrvoAssistant: true });

/** Returns what a tile opens. The first rule that holds wins. */
export function decideDestination(
  { key, url }: Pick<ContentCta, 'key' | 'url'>,
  { products, hasPartyId }: { products: readonly UserProduct[]; hasPartyId: boolean },
): Destination {
  if (!hasPartyId && products.length === 0) {
    return [
      ScreenNames.PARTY_ID_ACCOUNT_LINKING_NAVIGATOR,
      { screen: ScreenNames.PARTY_ID_ACCOUNT_LINKING_SETUP_MODAL },
    ];
  }
  if (key === BILL) return webPage(titles.billsAndPayments, url || '/bill', 'bill-modal');
  if (key === SERVICE_CHECKER) {
    return webPage(titles.serviceChecker, url || '/servicechecker', 'service-modal');
  }
  if (key.includes(SETTINGS)) {
    return [ScreenNames.PRODUCT_SETTINGS, { previousRoute: ScreenNames.HOME_SCREEN }];
  }
  if (products.includes('tv') || products.includes('zelt')) return [ScreenNames.TV_NAVIGATOR];
  return webPage(titles.yourProducts, url || '/hub', 'your-products-modal');
}
