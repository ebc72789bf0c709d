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
  // Without its params, because a tab keeps those of the last link. A hub under maintenance does not
  // open the screen that they name, and the tab bar is then the only way out. A spread would also lose
  // the open screen, because the library stores it in a property that is not enumerable.
  const opened = Object.create(tab, { params: { value: undefined } });
  const focused = getFocusedRouteNameFromRoute(opened);
  return focused !== undefined && fullScreenFlows.includes(focused);
}
