import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import type { RootState } from 'core/store';
import { setUser } from 'core/store/userSlice';
import type { Route } from 'design/navigation';
import type { ComponentProps, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { Listener } from 'telemetry/Listener';
import { TTIProvider } from 'telemetry/metrics/TTIProvider';
import { TargetProvider } from 'telemetry/personalisation/TargetProvider';
import type { StandIn } from '../stand-in/createStandIn';
import { signInTo } from './signInTo';

/** Without a component it stays empty: the test asks only whether it is reached. */
type Place = Omit<Route, 'component'> & Partial<Route>;

export type Options = {
  /** The sample customer who is signed in. */
  as?: string;
  /** An operator whose day has been arranged beforehand. */
  standIn?: StandIn;
  user?: Partial<RootState['user']>;
  /** Further places, and the one that opens above the element. */
  routes?: readonly Place[];
  opens?: { name: string; params?: object };
  /** Hears what analytics and the data layer are told. */
  hears?: ComponentProps<typeof Listener>;
  /** Puts providers around all the screens. */
  surround?: (screens: ReactElement) => ReactElement;
};

const { Navigator, Screen } = createStackNavigator();
const first = 'test.screen';
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

/** Draws something as a screen of a customer who is signed in. The stand-in answers. */
export function renderInApp(element: ReactElement | null, options: Options = {}) {
  const {
    as,
    standIn,
    user = {},
    routes = [],
    opens,
    hears,
    surround = (screens) => screens,
  } = options;
  const session = signInTo(standIn, as);
  session.store.dispatch(setUser(user));
  const queryClient = new QueryClient({
    defaultOptions: {
      queries: { gcTime: Infinity, retry: false },
      mutations: { gcTime: Infinity },
    },
  });
  const navigation = createNavigationContainerRef();
  // Where it asked to go that this stack does not hold.
  const leftFor: unknown[] = [];

  render(
    <StoreProvider store={session.store}>
      <SafeAreaProvider initialMetrics={phone}>
        <QueryClientProvider client={queryClient}>
          <Listener {...hears}>
            <TTIProvider>
              <TargetProvider>
                <NavigationContainer
                  ref={navigation}
                  initialState={opens && { routes: [{ name: first }, opens] }}
                  onUnhandledAction={({ payload }) => leftFor.push(payload)}
                >
                  {surround(
                    <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
                      <Screen name={first}>{() => element}</Screen>
                      {routes.map(({ component = () => null, ...route }) => (
                        <Screen key={route.name} {...route} component={component} />
                      ))}
                    </Navigator>,
                  )}
                </NavigationContainer>
              </TargetProvider>
            </TTIProvider>
          </Listener>
        </QueryClientProvider>
      </SafeAreaProvider>
    </StoreProvider>,
  );
  return { ...session, queryClient, navigation, leftFor };
}
