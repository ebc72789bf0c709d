import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';

const fullScreenFlows: string[] = [
  ScreenNames.CORV_MODAL_NAVIGATOR,
  ScreenNames.CORV_ONBOARDING_NAVIGATOR,
  ScreenNames.CORV_POD_NAVIGATOR,
  ScreenNames.CORV_POD_ONBOARDING_NAVIGATOR,
];

/** True while the customer is setting up home Wi-Fi, which uses the whole screen. */
export function getShouldHideTabBar(tab: Partial<Route<string>>) {
  const focused = getFocusedRouteNameFromRoute(tab);
  return focused !== undefined && fullScreenFlows.includes(focused);
}
