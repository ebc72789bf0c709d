import { loadScreen, type Route, RouteStack } from 'design/navigation';
import { ownAnimation } from 'design/navigation/ownAnimation';
import { ScreenNames } from 'helpers/screens';
import { DynamicHeightWebViewModal } from 'webPages/sheets/DynamicHeightWebViewModal';

// The first sheet opens if no screen is given.
const sheets: Route[] = [
  { name: ScreenNames.DYNAMIC_HEIGHT_WEB_VIEW_MODAL, component: DynamicHeightWebViewModal },
  {
    name: ScreenNames.DYNAMIC_HEIGHT_CUSTOMER_PRODUCTS_MODAL,
    component: loadScreen(
      () => import('hubs/home/productsSheet/DynamicHeightCustomerProductsModal'),
      'DynamicHeightCustomerProductsModal',
    ),
  },
  {
    name: ScreenNames.SIM_MENU_MODAL,
    component: loadScreen(() => import('hubs/mobile/simMenu/SimMenuModal'), 'SimMenuModal'),
  },
  {
    name: ScreenNames.MOBILE_SETTINGS_MODAL,
    component: loadScreen(() => import('hubs/mobile/simMenu/MobileSettings'), 'MobileSettings'),
  },
  {
    name: ScreenNames.ONE_TIME_HIGHLIGHT_BOTTOM_SHEET,
    component: loadScreen(
      () => import('engagement/highlights/OneTimeHighlightBottomSheet'),
      'OneTimeHighlightBottomSheet',
    ),
  },
  {
    name: ScreenNames.ONE_TIME_HIGHLIGHT_CAROUSEL,
    component: loadScreen(
      () => import('engagement/highlights/OneTimeHighlightCarousel'),
      'OneTimeHighlightCarousel',
    ),
  },
  {
    name: ScreenNames.CHANNEL_LIST_MODAL,
    component: loadScreen(() => import('hubs/tv/packages/ChannelListModal'), 'ChannelListModal'),
  },
  {
    name: ScreenNames.STASHPOT_REWARDS_MODAL,
    component: loadScreen(
      () => import('hubs/mobile/stashpot/rewards/StashpotRewardsModal'),
      'StashpotRewardsModal',
    ),
    options: { presentation: 'modal' },
  },
];

/** Sheets that are as high as their content. They animate themselves. */
export const DynamicHeightModalNavigator = () => (
  <RouteStack routes={sheets} screenOptions={ownAnimation} />
);
