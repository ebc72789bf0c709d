import { CommonActions } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { getTabParams } from 'web/links/placesInTabs';
import { type CorvNavigation, useCorvNavigation } from './useCorvNavigation';

/** Milliseconds. By then the flow has covered the tabs. */
const OPENING_TIME = 1000;

/**
 * Turns the tabs beneath a flow to a place in Broadband, for when the flow closes. A flow inside
 * the Broadband tab returns to whatever opened it.
 */
export function putBeneathFlow(
  navigation: CorvNavigation,
  place: { screen: string; params?: object },
) {
  const launch = navigation.getParent()?.getParent();
  const state = launch?.getState();
  if (!state?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) return;

  const params = getTabParams(ScreenNames.BROADBAND_NAVIGATOR, place);
  const routes = state.routes.map((route) =>
    route.name === ScreenNames.TAB_NAVIGATOR ? { ...route, params } : route,
  );
  launch?.dispatch(CommonActions.reset({ ...state, routes }));
}

/** Whoever came to a set-up by a link leaves it on Broadband's own screen. */
export function useHubScreenBeneath(isWanted = true) {
  const navigation = useCorvNavigation();
  const schedule = useEffectEvent(() => {
    const place = { screen: ScreenNames.BROADBAND_HUB_SCREEN };
    // Not cancelled: it also holds for a flow that is left at once.
    if (isWanted) setTimeout(() => putBeneathFlow(navigation, place), OPENING_TIME);
  });
  useEffect(() => schedule(), []);
}
