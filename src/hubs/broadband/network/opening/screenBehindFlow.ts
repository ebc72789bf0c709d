import { CommonActions } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { getTabParams } from 'webPages/links/screensInTabs';
import { type CorvNavigation, useCorvNavigation } from './useCorvNavigation';

/**
 * In milliseconds. After this time, the flow covers the tabs, so the screen behind the flow can
 * change unnoticed.
 */
const OPENING_TIME = 1000;

let returnToHub: ReturnType<typeof setTimeout> | undefined;

/**
 * Sets the Broadband screen that appears when the flow closes, instead of the hub screen. Does
 * nothing for a flow inside the Broadband tab, which returns to the screen that opened it.
 */
export function setScreenBehindFlow(
  navigation: CorvNavigation,
  place: { screen: string; params?: object },
) {
  clearTimeout(returnToHub);
  const launch = navigation.getParent()?.getParent();
  const state = launch?.getState();
  if (!state?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) return;

  const params = getTabParams(ScreenNames.BROADBAND_NAVIGATOR, place);
  const routes = state.routes.map((route) =>
    route.name === ScreenNames.TAB_NAVIGATOR ? { ...route, params } : route,
  );
  launch?.dispatch(CommonActions.reset({ ...state, routes }));
}

/** Makes a flow that was opened from a link return to the Broadband hub screen. */
export function useReturnToHubScreen(isWanted = true) {
  const navigation = useCorvNavigation();
  const schedule = useEffectEvent(() => {
    const place = { screen: ScreenNames.BROADBAND_HUB_SCREEN };
    // Not cancelled on unmount, so that this also works for a flow that is closed immediately.
    if (isWanted) {
      returnToHub = setTimeout(() => setScreenBehindFlow(navigation, place), OPENING_TIME);
    }
  });
  useEffect(() => schedule(), []);
}
