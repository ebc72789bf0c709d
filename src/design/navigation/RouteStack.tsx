import { NavigationContext } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { ScreenFocus } from 'design/focus/ScreenFocus';
import { SheetBoundary } from 'design/frames/SheetBoundary';
import { use } from 'react';
import { Platform } from 'react-native';
import { keepFirstScreen, keepHub } from './keepFirstScreen';
import type { Route, ScreenName } from './route';
import { ScreenBoundary } from './ScreenBoundary';
import { useKeepPages } from './useKeepPages';

const { Navigator, Screen } = createStackNavigator();

type Props = {
  routes: readonly Route[];
  initialRouteName?: ScreenName;
  screenOptions?: StackNavigationOptions;
};

const isModalAmong =
  (routes: readonly Route[]) =>
  ({ name, params }: { name: string; params?: object }) => {
    const options = routes.find((route) => route.name === name)?.options;
    const chosen = typeof options === 'function' ? options({ route: { params } }) : options;
    return /modal$/i.test(chosen?.presentation ?? '');
  };

/** Renders a stack navigator from a table of routes. */
export function RouteStack({ routes, initialRouteName, screenOptions }: Props) {
  const isMotionReduced = useIsMotionReduced();
  const isInStack = use(NavigationContext)?.getState()?.type === 'stack';
  const keepPages = useKeepPages();

  return (
    <Navigator
      initialRouteName={initialRouteName}
      UNSTABLE_router={keepPages(isInStack ? keepFirstScreen : keepHub)}
      screenLayout={({ options, children }) => (
        <SheetBoundary options={options} isModal={isModalAmong(routes)}>
          <ScreenFocus>
            <ScreenBoundary>{children}</ScreenBoundary>
          </ScreenFocus>
        </SheetBoundary>
      )}
      screenOptions={{
        headerShown: false,
        // Browsers only animate screens if `animation` is set.
        animation: isMotionReduced ? 'none' : 'default',
        // By default, iPhones would lose the swipe back together with the animation.
        gestureEnabled: Platform.OS === 'ios',
        // Without a limited height, a long screen in a browser scrolls the whole page, including
        // the tab bar.
        cardStyle: { flex: 1 },
        ...screenOptions,
      }}
    >
      {routes.map((route) => (
        <Screen key={route.name} {...route} />
      ))}
    </Navigator>
  );
}
