import { chatWindow } from 'config/copy/chat';
import { loadScreen, type Route, RouteStack, withOptions } from 'design/navigation';
import { slideFromBottom } from 'design/navigation/slideFromBottom';
import { useAirshipMessageDeeplinkListener } from 'engagement/push/useAirshipMessageDeeplinkListener';
import { ScreenNames } from 'helpers/screens';
import { StoryRoute } from 'hubs/home/stories/player/StoryRoute';
import { useState } from 'react';
import { AccountLinkingGate } from '../accountLinking/AccountLinkingGate';
import { AccountNavigator } from './AccountNavigator';
import { getDeveloperScreens } from './developerScreens';
import { getDeepLinkScreens } from './dynamicScreens';
import { sheetOptions } from './sheetOptions';
import { TabNavigator } from './tabs/TabNavigator';
import { useBackKey } from './useBackKey';
import { usePrefetch } from './usePrefetch';
import { VipSuccessNavigator } from './vipScreens';
import { WebViewModal } from './webScreens';

const CorvModalNavigator = loadScreen(
  () => import('hubs/broadband/navigation/CorvModalNavigator'),
  'CorvModalNavigator',
);

/**
 * Navigators whose scripts are downloaded in the background. Each of their screens needs a further
 * script, so without this, customers would wait for two downloads in a row.
 */
const prefetched = [CorvModalNavigator];

/**
 * The home insurance offer is a card that does not fill the screen. Its modal is transparent, so
 * that the tabs stay visible behind the card.
 */
const showTabsBehindOffer: Route['options'] = ({ route }) =>
  route.params?.screen === ScreenNames.CORV_ORVO_PROTECT_UPSELL_MODAL
    ? { presentation: 'transparentModal' }
    : {};

const modals: Route[] = [
  { name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR, component: AccountNavigator },
  {
    name: ScreenNames.PRODUCT_SETTINGS,
    component: loadScreen(
      () => import('account/productSettings/ProductSettings'),
      'ProductSettings',
    ),
  },
  {
    name: ScreenNames.UMLAUT_OPT_OUT,
    component: loadScreen(
      () => import('engagement/networkQuality/UmlautOptOutScreen'),
      'UmlautOptOutScreen',
    ),
  },
  { name: ScreenNames.CORV_WEB_VIEW_MODAL, component: WebViewModal },
  { name: ScreenNames.WEB_VIEW_MODAL, component: WebViewModal },
  {
    name: ScreenNames.CUSTOMER_ACTIONS_WEB_VIEW_MODAL,
    component: loadScreen(
      () => import('hubs/home/actions/CustomerActionsWebViewModal'),
      'CustomerActionsWebViewModal',
    ),
  },
  {
    name: ScreenNames.PRODUCT_TILE_MODAL,
    component: loadScreen(() => import('hubs/tv/packages/ProductTileModal'), 'ProductTileModal'),
  },
  {
    name: ScreenNames.MODAL_NAVIGATOR,
    component: loadScreen(() => import('./ModalNavigator'), 'ModalNavigator'),
  },
  {
    name: ScreenNames.ESIM_MODAL,
    component: loadScreen(() => import('hubs/mobile/navigation/ESimNavigator'), 'ESimNavigator'),
  },
  {
    name: ScreenNames.CORV_MODAL_NAVIGATOR,
    component: CorvModalNavigator,
    options: showTabsBehindOffer,
  },
  {
    name: ScreenNames.CUSTOMER_GUIDANCE_NAVIGATOR,
    component: loadScreen(
      () => import('hubs/home/guidance/modals/CustomerGuidanceNavigator'),
      'CustomerGuidanceNavigator',
    ),
  },
  {
    name: ScreenNames.PARTY_ID_ACCOUNT_LINKING_NAVIGATOR,
    component: loadScreen(
      () => import('../accountLinking/PartyIdAccountLinkingNavigator'),
      'PartyIdAccountLinkingNavigator',
    ),
  },
  {
    name: ScreenNames.CMS_SIMPLE_CONTENT_NAVIGATOR,
    component: loadScreen(
      () => import('./CmsSimpleContentModalNavigator'),
      'CmsSimpleContentModalNavigator',
    ),
  },
];

const sheets: Route[] = [
  {
    name: ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR,
    component: loadScreen(
      () => import('./DynamicHeightModalNavigator'),
      'DynamicHeightModalNavigator',
    ),
  },
  {
    name: ScreenNames.CUSTOMER_PRODUCTS_NAVIGATOR,
    component: loadScreen(
      () => import('hubs/home/productsSheet/CustomerProductsNavigator'),
      'CustomerProductsNavigator',
    ),
  },
  {
    name: ScreenNames.STASHPOT_ROLL_DATA_MODAL_NAVIGATOR,
    component: loadScreen(
      () => import('hubs/mobile/navigation/StashpotRollDataModalNavigator'),
      'StashpotRollDataModalNavigator',
    ),
  },
];

const getRoutes = (): readonly Route[] => [
  ...getDeveloperScreens('aboveTabs'),
  { name: ScreenNames.VIP_SUCCESS_NAVIGATOR, component: VipSuccessNavigator },
  { name: ScreenNames.TAB_NAVIGATOR, component: TabNavigator },
  {
    name: ScreenNames.STORY_SCREEN,
    component: StoryRoute,
    options: { presentation: 'transparentModal', gestureEnabled: false },
  },
  {
    name: ScreenNames.CHAT_WINDOW,
    component: loadScreen(() => import('engagement/chat/window/ChatWindow'), 'ChatWindow'),
    options: { ...slideFromBottom, title: chatWindow.title },
  },
  ...getDeepLinkScreens(),
  ...withOptions({ presentation: 'modal' }, modals),
  ...withOptions(sheetOptions, sheets),
];

/** The app's root stack: the tabs, and all screens that open above them. */
export function LaunchNavigator() {
  const [routes] = useState(getRoutes);
  useBackKey();
  usePrefetch(prefetched);
  useAirshipMessageDeeplinkListener();
  return (
    <AccountLinkingGate>
      <RouteStack routes={routes} initialRouteName={ScreenNames.TAB_NAVIGATOR} />
    </AccountLinkingGate>
  );
}
