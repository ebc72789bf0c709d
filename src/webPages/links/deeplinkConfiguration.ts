import { isDebugEnabled } from 'config/settings';
import { ScreenNames } from 'helpers/screens';
import { decodeLeniently } from './decodeLeniently';
import { getDeepLinkUrls } from './deepLinkUrls';

/**
 * The path of a screen, or the paths of a navigator and its screens. The paths of the screens are
 * relative to that of the navigator.
 */
export type Address =
  string | { path?: string; parse?: Record<string, (text: string) => string>; screens?: Addresses };

export type Addresses = Record<string, Address>;

const forDevelopers = (addresses: Addresses) => (isDebugEnabled() ? addresses : {});

/** The screens that have an address. A link's query becomes the params of the screen. */
const getAddresses = (): Addresses => ({
  [ScreenNames.TAB_NAVIGATOR]: {
    path: 'app/tab',
    screens: {
      [ScreenNames.HOME_NAVIGATOR]: 'home',
      [ScreenNames.TV_NAVIGATOR]: 'tv',
      [ScreenNames.BROADBAND_NAVIGATOR]: 'broadband',
      [ScreenNames.MOBILE_NAVIGATOR]: 'mobile',
      [ScreenNames.PROTECT_NAVIGATOR]: 'protect',
      [ScreenNames.SMART_HOME_NAVIGATOR]: 'smart-home',
      [ScreenNames.VIP_SCREENS_NAVIGATOR]: 'vip',
    },
  },
  [ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR]: 'app/myaccount',
  [ScreenNames.LABS_FEATURES]: 'app/labs/features',
  [getDeepLinkUrls()['app/vip'].rootScreen]: 'app/vip',
  [ScreenNames.DYNAMIC_ARTICLE_DEEPLINK]: 'app/article',
  [ScreenNames.DYNAMIC_JOURNEY_DEEPLINK]: 'app/journey',
  [ScreenNames.DYNAMIC_CAMPAIGN_DEEPLINK]: 'app/campaign',
  [ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN]: {
    path: 'app/pdp/:reference/:pdpTitle',
    parse: { pdpTitle: decodeLeniently },
  },
  ...forDevelopers({ [ScreenNames.DYNAMIC_DEBUG_DEEPLINK]: 'app/debug' }),
  // These open outside the modal navigator, where their cross would also close a half-finished
  // set-up.
  [ScreenNames.DYNAMIC_WEBVIEW]: 'url',
  [ScreenNames.ESIM_LIST_INSTALLABLE_SCREEN]: 'app/esim/list-installable',
  [ScreenNames.MODAL_NAVIGATOR]: {
    screens: {
      [ScreenNames.CORV_ONBOARDING_NAVIGATOR]: 'app/broadband/setup/hub',
      [ScreenNames.CORV_POD_NAVIGATOR]: 'app/broadband/setup/extender',
      [ScreenNames.CORV_POD_ONBOARDING_NAVIGATOR]: 'extendersetup',
      ...forDevelopers({ [ScreenNames.DYNAMIC_DEBUG_WEBVIEW]: 'app/debug/view' }),
    },
  },
  [ScreenNames.CORV_MODAL_NAVIGATOR]: {
    screens: {
      [ScreenNames.CORV_RESUME_FEATURE_ONBOARDING_SET_UP]: 'app/broadband/setup/getting-started',
    },
  },
  [ScreenNames.STASHPOT_ROLL_DATA_MODAL_NAVIGATOR]: {
    screens: { [ScreenNames.STASHPOT_ROLL_DATA_MODAL]: 'app/mobile/stashpot/:fromDeeplink' },
  },
  [ScreenNames.ESIM_MODAL]: {
    path: 'app/esim',
    screens: {
      [ScreenNames.ESIM_INSTALL_ON_OTHER_DEVICE_SCREEN]: 'install/:sid',
      [ScreenNames.CHOOSE_ESIM_TO_ACTIVATE]: 'activate',
      [ScreenNames.CONVERT_TO_ESIM]: 'convert',
    },
  },
});

/** These paths show nothing without a query. */
export const pathsWithQuery = ['app/vip', 'app/article', 'app/journey', 'app/campaign', 'url'];

/** Reads the remote settings, so call this after they have loaded. */
export const getDeeplinkConfiguration = () => ({
  // Places the tabs underneath every screen that a link opens.
  initialRouteName: ScreenNames.TAB_NAVIGATOR,
  screens: getAddresses(),
});

export type DeeplinkConfiguration = ReturnType<typeof getDeeplinkConfiguration>;
