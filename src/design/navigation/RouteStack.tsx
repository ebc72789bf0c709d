import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useAppSelector } from 'core/store';
import { ScreenFocus } from 'design/focus/ScreenFocus';
import { SheetBoundary } from 'design/frames/SheetBoundary';
import type { Route, ScreenName } from './route';

const { Navigator, Screen } = createStackNavigator();

type Props = {
  routes: readonly Route[];
  initialRouteName?: ScreenName;
  screenOptions?: StackNavigationOptions;
};

/** Draws a table of routes, one screen upon the other. */
export function RouteStack({ routes, initialRouteName, screenOptions }: Props) {
  const isModal = (screen: string) =>
    routes.some(
      ({ name, options }) => name === screen && /modal$/i.test(options?.presentation ?? ''),
    );
  const isStill = useAppSelector(({ appStatus }) => appStatus.isReduceMotionsEnabled);

  return (
    <Navigator
      initialRouteName={initialRouteName}
      screenLayout={({ options, children }) => (
        <SheetBoundary options={options} isModal={isModal}>
          <ScreenFocus>{children}</ScreenFocus>
        </SheetBoundary>
      )}
      screenOptions={{
        headerShown: false,
        // Browsers move no screen unless told to.
        animation: isStill ? 'none' : 'default',
        // Otherwise a long screen scrolls the whole page there, tab bar and all.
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
