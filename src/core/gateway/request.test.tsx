import { act, renderHook } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setAuth, setGsmSessionId } from 'core/store/authSlice';
import { Provider } from 'react-redux';
import { useGatewayRequest } from './request';

test.each([
  ['a renewed session', setGsmSessionId({ id: 'first', lastUpdated: 2 }), false],
  ['a new session', setGsmSessionId({ id: 'second', lastUpdated: 2 }), true],
  ['a new token', setAuth({ oAuth2Tokens: { accessToken: 'new' } }), true],
])('whether %s re-renders components that use the gateway', (_, news, isRedrawn) => {
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'old' } }));
  store.dispatch(setGsmSessionId({ id: 'first', lastUpdated: 1 }));
  const { result } = renderHook(() => useGatewayRequest('query Bill { bill }'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const request = result.current;

  act(() => void store.dispatch(news));

  expect(result.current !== request).toBe(isRedrawn);
});
