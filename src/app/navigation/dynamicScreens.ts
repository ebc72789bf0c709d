import { isDebugEnabled } from 'config/settings';
import { loadScreen, type Route } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { getRewardRoute } from './vipScreens';
import { DynamicWebViewScreen } from './webScreens';

const load = () => import('content/dynamic/screens');
const DynamicArticleScreen = loadScreen(load, 'DynamicArticleScreen');
const DynamicJourneyScreen = loadScreen(load, 'DynamicJourneyScreen');
const DynamicHeroScreen = loadScreen(load, 'DynamicHeroScreen');
const DynamicCampaignScreen = loadScreen(load, 'DynamicCampaignScreen');
export const DynamicPackageModal = loadScreen(load, 'DynamicPackageModal');
const DynamicTextViewScreen = loadScreen(load, 'DynamicTextViewScreen');

const LabsFeaturesScreen = loadScreen(
  () => import('account/labs/LabsFeaturesScreen'),
  'LabsFeaturesScreen',
);

const TvProductDescriptionScreen = loadScreen(
  () => import('shop/productPage/TvProductDescriptionScreen'),
  'TvProductDescriptionScreen',
);

export const ListInstallableESims = loadScreen(
  () => import('hubs/mobile/esim/choose/ListInstallableESims'),
  'ListInstallableESims',
);

const asModal = { presentation: 'modal' } as const;

const debugWebView: Route = {
  name: ScreenNames.DYNAMIC_DEBUG_WEBVIEW,
  component: DynamicWebViewScreen,
  options: asModal,
};

/** Screens for the operator's content, which each hub opens in its own stack. */
export const getSharedScreens = (): readonly Route[] => [
  getRewardRoute('regularScreen'),
  { name: ScreenNames.DYNAMIC_ARTICLE, component: DynamicArticleScreen },
  { name: ScreenNames.DYNAMIC_JOURNEY, component: DynamicJourneyScreen },
  { name: ScreenNames.DYNAMIC_HERO, component: DynamicHeroScreen },
  { name: ScreenNames.DYNAMIC_CAMPAIGN, component: DynamicCampaignScreen },
  { name: ScreenNames.DYNAMIC_WEBVIEW, component: DynamicWebViewScreen, options: asModal },
  ...(isDebugEnabled() ? [debugWebView] : []),
  { name: ScreenNames.DYNAMIC_TEXTVIEW, component: DynamicTextViewScreen },
  { name: ScreenNames.DYNAMIC_WEBVIEW_RESTRICTED, component: DynamicWebViewScreen },
];

/** Returns the screens that deep links open above the tabs. */
export const getDeepLinkScreens = (): readonly Route[] => [
  getRewardRoute('rootScreen'),
  { name: ScreenNames.DYNAMIC_ARTICLE_DEEPLINK, component: DynamicArticleScreen },
  { name: ScreenNames.DYNAMIC_JOURNEY_DEEPLINK, component: DynamicJourneyScreen },
  { name: ScreenNames.DYNAMIC_HERO_DEEPLINK, component: DynamicHeroScreen },
  { name: ScreenNames.DYNAMIC_CAMPAIGN_DEEPLINK, component: DynamicCampaignScreen },
  { name: ScreenNames.DYNAMIC_PACKAGE_MODAL, component: DynamicPackageModal, options: asModal },
  {
    name: ScreenNames.ESIM_LIST_INSTALLABLE_SCREEN,
    component: ListInstallableESims,
    options: asModal,
  },
  {
    name: ScreenNames.DYNAMIC_WEBVIEW,
    component: DynamicWebViewScreen,
    options: asModal,
    // Another page opens on top, because the open one may contain a half-finished form.
    getId: ({ params }: { params?: { actionURL?: string } }) => params?.actionURL,
  },
  { name: ScreenNames.DYNAMIC_TEXTVIEW, component: DynamicTextViewScreen },
  { name: ScreenNames.DYNAMIC_WEBVIEW_RESTRICTED, component: DynamicWebViewScreen },
  { name: ScreenNames.LABS_FEATURES, component: LabsFeaturesScreen },
  { name: ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN, component: TvProductDescriptionScreen },
];
