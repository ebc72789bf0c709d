import { NavigationContainer } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import axios, { AxiosError } from 'axios';
import { fetchFirebase } from 'config/remote';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { setupStore } from 'core/store';
import { updateConsent } from 'core/store/userSlice';
import { remoteValues } from 'platform/remoteConfig/memory';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Listener } from 'testing/Listener';
import { TabNavigator } from './TabNavigator';

// These tests do not need the tabs' contents.
jest.mock('design/navigation/loadScreen', () => ({ loadScreen: () => () => null }));
jest.mock('hubs/home/navigation/HomeNavigator', () => ({ HomeNavigator: () => null }));

// All requests fail immediately, so that no test waits for a server.
axios.defaults.adapter = () => Promise.reject(new AxiosError('Network Error'));

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};
const key = useUserProfileQuery.getKey({});

const trackAepExperiments = jest.fn();

function showTabs(profile?: object) {
  const store = setupStore();
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity, staleTime: Infinity, retry: false } },
  });
  if (profile) client.setQueryData(key, profile);
  render(
    <Provider store={store}>
      <QueryClientProvider client={client}>
        <SafeAreaProvider initialMetrics={initialMetrics}>
          <Listener trackAepExperiments={trackAepExperiments}>
            <NavigationContainer>
              <TabNavigator />
            </NavigationContainer>
          </Listener>
        </SafeAreaProvider>
      </QueryClientProvider>
    </Provider>,
  );
  return { store, client };
}

test('a failed profile request hides the tabs only if there is no cached profile', async () => {
  const { client } = showTabs({ me: {} });
  await act(() => client.refetchQueries({ queryKey: key }));
  expect(client.getQueryState(key)?.status).toBe('error');
  expect(screen.getByText('Mobile')).toBeOnTheScreen();
  screen.unmount();

  showTabs();
  expect(await screen.findByTestId('error-screen-layout')).toBeOnTheScreen();
  expect(screen.queryByText('Mobile')).toBeNull();
});

test('the tab that was open before an error page is open again after it', async () => {
  const { client } = showTabs({ me: {} });
  await act(() => fireEvent.press(screen.getByTestId('mobile-navbar-tab')));
  await act(() => client.resetQueries({ queryKey: key }));
  expect(await screen.findByTestId('error-screen-layout')).toBeOnTheScreen();

  act(() => void client.setQueryData(key, { me: {} }));
  expect(await screen.findByTestId('mobile-navbar-tab')).toBeSelected();
});

test('a slow press opens a tab', async () => {
  showTabs({ me: {} });
  await userEvent.longPress(screen.getByTestId('mobile-navbar-tab'), { duration: 1000 });
  expect(screen.getByTestId('mobile-navbar-tab')).toBeSelected();
});

test('the VIP tab has a badge until it is pressed, and again after the experiment was off', async () => {
  remoteValues.feature_flag_show_vip_tab_bar_badge = true;
  const { store } = showTabs({ me: {} });
  const decide = (...decisions: string[]) =>
    act(() =>
      store.dispatch({
        type: 'experimentation/fetchExperiments/fulfilled',
        payload: decisions.map((decision) => ({
          experimentName: 'enable_vip_tab_bar_badge',
          decision,
        })),
      }),
    );
  const badge = () => screen.queryByTestId('vip-navbar-tab-badge');

  expect(badge()).toBeNull();
  await decide('on');
  expect(badge()).toBeOnTheScreen();
  // The customer has not agreed to reports about experiments yet.
  expect(trackAepExperiments).not.toHaveBeenCalled();
  act(() => void store.dispatch(updateConsent({ 'adobe-analytics': true, optimizely: true })));
  expect(trackAepExperiments.mock.calls).toEqual([
    [[{ name: 'enable_vip_tab_bar_badge', decision: 'on' }]],
  ]);
  await act(() => fireEvent.press(screen.getByTestId('vip-navbar-tab')));
  expect(badge()).toBeNull();
  // After a restart, the decision is not known yet.
  await decide();
  await decide('on');
  expect(badge()).toBeNull();
  await decide('off');
  await decide('on');
  expect(badge()).toBeOnTheScreen();
  remoteValues.feature_flag_show_vip_tab_bar_badge = false;
  await act(fetchFirebase);
  expect(badge()).toBeNull();
});
