import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getDeepLinkScreens } from 'app/navigation/dynamicScreens';
import { type Route, RouteStack, type ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

/** The hook that every screen calls. */
export const ScreenHookContext = createContext(noop);

function EmptyScreen() {
  useContext(ScreenHookContext)();
  return null;
}

const createRoutes = (...names: ScreenName[]) =>
  names.map((name) => ({ name, component: EmptyScreen }));

const stack = (routes: Route[]) => () => (
  <RouteStack routes={routes} screenOptions={{ animation: 'none' }} />
);

const Home = stack(createRoutes(ScreenNames.HOME_SCREEN, ScreenNames.DYNAMIC_ARTICLE));
const TV = stack(createRoutes(ScreenNames.TV_SCREEN, ScreenNames.WEB_VIEW_SCREEN));
const Modals = stack(
  createRoutes(
    ScreenNames.CORV_ONBOARDING_NAVIGATOR,
    ScreenNames.DYNAMIC_WEBVIEW,
    ScreenNames.DYNAMIC_ARTICLE,
  ),
);

const { Navigator, Screen } = createBottomTabNavigator();

const Tabs = () => (
  <Navigator tabBar={() => null} screenOptions={{ headerShown: false, animation: 'none' }}>
    <Screen name={ScreenNames.HOME_NAVIGATOR} component={Home} />
    <Screen name={ScreenNames.TV_NAVIGATOR} component={TV} />
  </Navigator>
);

/** A small version of the app's navigators, with empty screens. */
export const SmallApp = stack([
  { name: ScreenNames.TAB_NAVIGATOR, component: Tabs },
  { name: ScreenNames.MODAL_NAVIGATOR, component: Modals },
  ...createRoutes(ScreenNames.WEB_VIEW_MODAL, ScreenNames.CUSTOMER_ACTIONS_WEB_VIEW_MODAL),
  ...getDeepLinkScreens().map((route) => ({ ...route, component: EmptyScreen })),
]);
