import { NavigationContainerRefContext, useRoute } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook } from '@testing-library/react-native';
import { LoggerContext, noopLogger } from 'core/logger/useLogger';
import { setupStore } from 'core/store';
import { type ComponentProps, type ContextType, useContext } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { TargetContext, useTarget } from 'telemetry/personalisation/useTarget';
import { LinkInbox } from 'webPages/links/LinkInbox';
import { NavigationContainer } from 'webPages/links/NavigationContainer';
import { Listener } from './Listener';
import { ScreenHookContext, SmallApp } from './SmallApp';

type State = { type?: string; index?: number; routes: readonly { name: string; state?: State }[] };

type Options = { isSignedIn?: boolean; spies?: ComponentProps<typeof Listener> };

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** Renders the small app in the real navigation container. Each screen calls the given hook. */
export async function renderSmallApp<Tools>(
  useTools: () => Tools,
  { isSignedIn = true, spies }: Options = {},
) {
  // With real timers, the screens' animations would outlast the test.
  jest.useFakeTimers();
  const store = setupStore();
  const calls = { log: jest.fn(), deeplink: jest.fn(), target: jest.fn() };
  const target = { ...renderHook(useTarget).result.current, mutateTargetField: calls.target };
  const queryClient = new QueryClient();
  const logger = { ...noopLogger, info: calls.log, error: calls.log };

  const toolsByScreen = new Map<string | undefined, Tools>();
  let container: ContextType<typeof NavigationContainerRefContext>;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each test
  function useInScreen() {
    container = useContext(NavigationContainerRefContext);
    toolsByScreen.set(useRoute().key, useTools());
  }

  const createApp = ({ isSignedIn = true, isGateOpen = true }) => (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <LoggerContext value={logger}>
          <Listener {...spies} trackAnalyticsDeeplink={calls.deeplink}>
            <TargetContext value={target}>
              <ScreenHookContext value={useInScreen}>
                <QueryClientProvider client={queryClient}>
                  <LinkInbox>
                    {isGateOpen && (
                      <NavigationContainer>{isSignedIn && <SmallApp />}</NavigationContainer>
                    )}
                  </LinkInbox>
                </QueryClientProvider>
              </ScreenHookContext>
            </TargetContext>
          </Listener>
        </LoggerContext>
      </SafeAreaProvider>
    </Provider>
  );
  const { rerender } = render(createApp({ isSignedIn }));
  await act(async () => {});

  return {
    store,
    calls,
    setSignedIn: (is: boolean) => act(async () => rerender(createApp({ isSignedIn: is }))),
    setGateOpen: (is: boolean) => act(async () => rerender(createApp({ isGateOpen: is }))),
    /** Runs an action from the open screen. */
    run: (action: (tools: Tools) => void) =>
      act(async () => {
        const tools = toolsByScreen.get(container?.getCurrentRoute()?.key);
        if (!tools) throw new Error('No screen is open');
        action(tools);
      }),
    /** Returns the names of the open screens, the top one last. */
    getOpenScreens: () => getOpenScreens(container?.getRootState()),
    getParams: () => container?.getCurrentRoute()?.params,
  };
}

function getOpenScreens({ type, routes, index = 0 }: State = { routes: [] }): string[] {
  const open = type === 'tab' ? routes.slice(index, index + 1) : routes;
  return open.flatMap(({ name, state }) => (state ? getOpenScreens(state) : name));
}
