import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';

/** The places that lie in each tab's stack, as far as screens outside that tab lead to them. */
const placesInTabs: Record<string, readonly string[]> = {
  [ScreenNames.HOME_NAVIGATOR]: [ScreenNames.HOME_SCREEN],
  [ScreenNames.TV_NAVIGATOR]: [ScreenNames.TV_SCREEN, ScreenNames.WEB_VIEW_SCREEN],
  [ScreenNames.BROADBAND_NAVIGATOR]: [
    ScreenNames.BROADBAND_HUB_SCREEN,
    ScreenNames.BROADBAND_SCREEN,
    ScreenNames.CORV_SCREEN_NAVIGATOR,
    ScreenNames.CORV_POD_NAVIGATOR,
    ScreenNames.CORV_ONBOARDING_NAVIGATOR,
  ],
  [ScreenNames.MOBILE_NAVIGATOR]: [ScreenNames.MOBILE_SCREEN],
  [ScreenNames.PROTECT_NAVIGATOR]: [ScreenNames.PROTECT_SCREEN],
  [ScreenNames.SMART_HOME_NAVIGATOR]: [ScreenNames.SMART_HOME_PROSPECT_SCREEN],
  [ScreenNames.VIP_SCREENS_NAVIGATOR]: [ScreenNames.VIP_SCREEN],
};

/** They lie one stack further in, within `CORV_SCREEN_NAVIGATOR`. */
const homeWifiPages: readonly string[] = [
  ScreenNames.CORV_DEVICES_HOME_SCREEN,
  ScreenNames.CORV_DEVICE_DETAIL_SCREEN,
  ScreenNames.CORV_DEVICES_SEARCH_SCREEN,
  ScreenNames.CORV_HUB_DETAIL_SCREEN,
  ScreenNames.CORV_EXTENDER_DETAIL_SCREEN,
  ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
  ScreenNames.CORV_PROFILES_SCREEN,
];

const isTab = (name: string) => Object.hasOwn(placesInTabs, name);

const findTab = (place: string) =>
  Object.keys(placesInTabs).find((tab) => placesInTabs[tab]?.includes(place));

/** The parameters that turn the tabs to a place in one of them. */
export const getTabParams = (tab: string, place?: object) => ({
  screen: tab,
  params: place && { initial: false, pop: true, ...place },
});

/**
 * Leads to a route from anywhere. On the way to a tab, what is open above the tabs closes, and
 * the hub's own screen lies beneath the one that is named, even in a tab that was never opened.
 */
export function navigateTo(name: string, params?: object): CommonActions.Action {
  if (!isTab(name)) {
    return CommonActions.navigate(name, params, { pop: name === ScreenNames.TAB_NAVIGATOR });
  }
  return navigateTo(ScreenNames.TAB_NAVIGATOR, getTabParams(name, params));
}

/** Navigators look for a route only in themselves and further out: this is the whole way in. */
export function findWayIntoTabs({ type, payload = {} }: NavigationAction) {
  if (type !== 'NAVIGATE' || !('name' in payload)) return undefined;

  const name = String(payload.name);
  const params = 'params' in payload && payload.params ? payload.params : undefined;
  if (isTab(name)) return navigateTo(name, params);
  if (homeWifiPages.includes(name)) {
    const pop = 'pop' in payload && payload.pop === true;
    return navigateTo(ScreenNames.BROADBAND_NAVIGATOR, {
      screen: ScreenNames.CORV_SCREEN_NAVIGATOR,
      params: { screen: name, params, pop },
    });
  }
  const tab = findTab(name);
  return tab && navigateTo(tab, { screen: name, params });
}
