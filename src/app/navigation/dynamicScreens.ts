import { isDebugEnabled } from 'config/settings';
import type { Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { getDeepLinkUrls } from 'web/links/deepLinkUrls';
import { DynamicWebViewScreen } from './webScreens';

const asModal = { presentation: 'modal' } as const;

/** Screens made of the operator's content, which each hub opens on top of itself. */
export const getSharedScreens = (): readonly Route[] => [
  { name: getDeepLinkUrls()['app/vip'].regularScreen },
  { name: ScreenNames.DYNAMIC_ARTICLE },
  { name: ScreenNames.DYNAMIC_JOURNEY },
  { name: ScreenNames.DYNAMIC_HERO },
  { name: ScreenNames.DYNAMIC_CAMPAIGN },
  { name: ScreenNames.DYNAMIC_WEBVIEW, component: DynamicWebViewScreen, options: asModal },
  { name: ScreenNames.DYNAMIC_DEBUG_WEBVIEW, component: DynamicWebViewScreen, options: asModal },
  { name: ScreenNames.DYNAMIC_TEXTVIEW },
  { name: ScreenNames.DYNAMIC_WEBVIEW_RESTRICTED, component: DynamicWebViewScreen },
];

/** The same kinds of screen, for links from outside the app to open above the tabs. */
export const getDeepLinkScreens = (): readonly Route[] => [
  { name: getDeepLinkUrls()['app/vip'].rootScreen },
  { name: ScreenNames.DYNAMIC_ARTICLE_DEEPLINK },
  { name: ScreenNames.DYNAMIC_JOURNEY_DEEPLINK },
  { name: ScreenNames.DYNAMIC_HERO_DEEPLINK },
  { name: ScreenNames.DYNAMIC_CAMPAIGN_DEEPLINK },
  ...(isDebugEnabled() ? [{ name: ScreenNames.DYNAMIC_DEBUG_DEEPLINK }] : []),
  { name: ScreenNames.DYNAMIC_WEBVIEW, component: DynamicWebViewScreen, options: asModal },
  { name: ScreenNames.DYNAMIC_TEXTVIEW },
  { name: ScreenNames.DYNAMIC_WEBVIEW_RESTRICTED, component: DynamicWebViewScreen },
  { name: ScreenNames.LABS_FEATURES },
  { name: ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN },
];
