import { type Route, RouteStack } from 'design/navigation';
import { ownAnimation } from 'design/navigation/ownAnimation';
import { ScreenNames } from 'helpers/screens';
import { DynamicHeightWebViewModal } from 'webPages/sheets/DynamicHeightWebViewModal';
import { DynamicHeightCustomerProductsModal } from './DynamicHeightCustomerProductsModal';

const sheets: Route[] = [
  { name: ScreenNames.CUSTOMER_PRODUCTS_WEB_VIEW_MODAL, component: DynamicHeightWebViewModal },
  { name: ScreenNames.CUSTOMER_PRODUCTS_MODAL, component: DynamicHeightCustomerProductsModal },
];

/**
 * The products sheet and the web pages that it opens. They animate themselves, so the navigator
 * does not.
 */
export const CustomerProductsNavigator = () => (
  <RouteStack routes={sheets} screenOptions={ownAnimation} />
);
