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
import { TTIProvider } from 'telemetry/metrics/TTIProvider';
import { TargetProvider } from 'telemetry/personalisation/TargetProvider';
import type { StandIn } from '../stand-in/createStandIn';
import { Listener } from './Listener';
import { signInTo } from './signInTo';

/**
 * A route for a test. Without a component, it renders nothing, which is enough to check whether a
 * screen was opened.
 */
type Place = Omit<Route, 'component'> & Partial<Route>;

export type Options = {
  /** The sample customer who is signed in. */
  as?: string;
  /** A stand-in that the test has prepared. */
  standIn?: StandIn;
  user?: Partial<RootState['user']>;
  /** `routes` are additional routes. `opens` is the one that opens on top of the element. */
  routes?: readonly Place[];
  opens?: { name: string; params?: object };
  /** Callbacks that receive the calls to analytics and the data layer. */
  spies?: ComponentProps<typeof Listener>;
  /** Wraps all screens in further providers. */
  surround?: (screens: ReactElement) => ReactElement;
};

const { Navigator, Screen } = createStackNavigator();
const first = 'test.screen';
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

/**
 * Renders an element as a screen for a signed-in customer. The stand-in responds to its requests.
 */
export function renderInApp(element: ReactElement | null, options: Options = {}) {
  const {
    as,
    standIn,
    user = {},
    routes = [],
    opens,
    spies,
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
  // The payloads of navigation actions to screens that are not among the test's routes.
  const unhandledActions: unknown[] = [];

  render(
    <StoreProvider store={session.store}>
      <SafeAreaProvider initialMetrics={phone}>
        <QueryClientProvider client={queryClient}>
          <Listener {...spies}>
            <TTIProvider>
              <TargetProvider>
                <NavigationContainer
                  ref={navigation}
                  initialState={opens && { routes: [{ name: first }, opens] }}
                  onUnhandledAction={({ payload }) => unhandledActions.push(payload)}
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
  return { ...session, queryClient, navigation, unhandledActions };
}
