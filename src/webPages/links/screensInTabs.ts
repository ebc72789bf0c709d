import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';

/** Maps each tab to those screens in its stack that other parts of the app can open. */
const screensInTabs: Record<string, readonly string[]> = {
  [ScreenNames.HOME_NAVIGATOR]: [ScreenNames.HOME_SCREEN],
  [ScreenNames.TV_NAVIGATOR]: [ScreenNames.TV_SCREEN, ScreenNames.WEB_VIEW_SCREEN],
  [ScreenNames.BROADBAND_NAVIGATOR]: [
    ScreenNames.BROADBAND_HUB_SCREEN,
    ScreenNames.BROADBAND_SCREEN,
    ScreenNames.BROADBAND_FULL_FIBRE,
    ScreenNames.BROADBAND_PROSPECT_GAMING,
    ScreenNames.CORV_SCREEN_NAVIGATOR,
    ScreenNames.CORV_POD_NAVIGATOR,
    ScreenNames.CORV_ONBOARDING_NAVIGATOR,
  ],
  [ScreenNames.MOBILE_NAVIGATOR]: [ScreenNames.MOBILE_SCREEN],
  [ScreenNames.PROTECT_NAVIGATOR]: [ScreenNames.PROTECT_SCREEN],
  [ScreenNames.SMART_HOME_NAVIGATOR]: [ScreenNames.SMART_HOME_PROSPECT_SCREEN],
  [ScreenNames.VIP_SCREENS_NAVIGATOR]: [ScreenNames.VIP_SCREEN],
};

/** The home Wi-Fi screens, which are one level deeper in the broadband tab, inside these stacks. */
const homeWifiScreens: Record<string, readonly string[]> = {
  [ScreenNames.CORV_SCREEN_NAVIGATOR]: [
    ScreenNames.CORV_DEVICES_HOME_SCREEN,
    ScreenNames.CORV_DEVICE_DETAIL_SCREEN,
    ScreenNames.CORV_DEVICES_SEARCH_SCREEN,
    ScreenNames.CORV_HUB_DETAIL_SCREEN,
    ScreenNames.CORV_EXTENDER_DETAIL_SCREEN,
    ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
    ScreenNames.CORV_PROFILES_SCREEN,
  ],
  [ScreenNames.CORV_ONBOARDING_NAVIGATOR]: [ScreenNames.CORV_HUB_ONBOARDING_MODAL],
};

/** No navigator has this key, so that the action reaches `NavigationContainer`, which takes steps. */
const target = 'container';

const isTab = (name: string) => Object.hasOwn(screensInTabs, name);

const findStack = (stacks: typeof screensInTabs, screen: string) =>
  Object.keys(stacks).find((stack) => stacks[stack]?.includes(screen));

/** Returns the params that open a tab, and optionally a screen in it. */
export const getTabParams = (tab: string, place?: object) => ({
  screen: tab,
  params: place && { initial: false, pop: true, ...place },
});

/**
 * Returns the action that opens a route from anywhere. For a tab, it also closes the screens above
 * the tabs. The hub's main screen is always underneath the opened one, even if the tab was never
 * open before.
 */
export function navigateTo(name: string, params?: object): CommonActions.Action {
  if (isTab(name)) return navigateTo(ScreenNames.TAB_NAVIGATOR, getTabParams(name, params));
  if (name !== ScreenNames.TAB_NAVIGATOR) return CommonActions.navigate(name, params);
  return { ...CommonActions.navigate(name, params, { pop: true }), target };
}

/**
 * Returns the action that opens a screen inside the tabs. Navigators search only themselves and
 * their parents, so the action contains the full path.
 */
export function getTabAction(action: NavigationAction) {
  const { type, payload = {} } = action;
  if (action.target === target) return action;
  if (type !== 'NAVIGATE' || !('name' in payload)) return undefined;

  const name = String(payload.name);
  const params = 'params' in payload && payload.params ? payload.params : undefined;
  if (isTab(name)) return navigateTo(name, params);
  const stack = findStack(homeWifiScreens, name);
  if (stack) {
    const pop = 'pop' in payload && payload.pop === true;
    return navigateTo(ScreenNames.BROADBAND_NAVIGATOR, {
      screen: stack,
      params: { screen: name, params, pop },
    });
  }
  const tab = findStack(screensInTabs, name);
  return tab && navigateTo(tab, { screen: name, params });
}
