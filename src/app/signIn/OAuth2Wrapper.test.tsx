import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { signIn } from 'platform/signIn';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { OAuth2Wrapper } from './OAuth2Wrapper';

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 47, bottom: 34, left: 0, right: 0 };

const never = () => new Promise<never>(() => {});

const showApp = (store = setupStore()) =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={new QueryClient()}>
        <SafeAreaProvider initialMetrics={{ frame, insets }}>
          <OAuth2Wrapper>
            <Text>The app</Text>
          </OAuth2Wrapper>
        </SafeAreaProvider>
      </QueryClientProvider>
    </Provider>,
  );

test('two quick presses start one sign-in', async () => {
  const authorise = jest.spyOn(signIn, 'authorise').mockImplementation(never);
  showApp();
  const button = screen.getByTestId('oauth-login');
  fireEvent.press(button);
  fireEvent.press(button);
  expect(authorise).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('The app')).toBeNull();
});

test('shows the splash for at most five seconds if the identity provider does not respond', async () => {
  jest.useFakeTimers();
  jest.spyOn(signIn, 'refresh').mockImplementation(never);
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'a', refreshToken: 'r' } }));
  store.dispatch(setUser({ isAuthenticated: true }));
  showApp(store);

  await act(() => jest.advanceTimersByTimeAsync(4900));
  expect(screen.getByTestId('loading-animation-screen')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByText('The app')).toBeOnTheScreen();
});

test('revokes a token at the next start if that failed at the sign-out', async () => {
  jest.useRealTimers();
  const revoke = jest.spyOn(signIn, 'revoke').mockResolvedValue();
  revoke.mockRejectedValueOnce(new Error('No response'));
  const store = setupStore();
  store.dispatch(setAuth({ revocationFailedOAuth2Tokens: ['unlucky', 'kept', ''] }));
  showApp(store);

  await waitFor(() =>
    expect(store.getState().auth.revocationFailedOAuth2Tokens).toEqual(['unlucky']),
  );
  expect(revoke).toHaveBeenCalledTimes(2);
});

test('revokes and deletes tokens that are still stored after a sign-out', async () => {
  const revoke = jest.spyOn(signIn, 'revoke').mockResolvedValue();
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'a', refreshToken: 'left-behind' } }));
  showApp(store);

  await waitFor(() => expect(revoke).toHaveBeenCalledWith(expect.anything(), 'left-behind'));
  expect(store.getState().auth.oAuth2Tokens).toBeNull();
});
