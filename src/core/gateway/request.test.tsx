import { QueryClient } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { setupStore } from 'core/store';
import { setAuth, setGsmSessionId } from 'core/store/authSlice';
import { Provider } from 'react-redux';
import { createStandIn } from '../../../stand-in/createStandIn';
import { mockFetch } from '../../../stand-in/mockFetch';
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

test('a late partial response does not replace a newer one', async () => {
  const standIn = createStandIn();
  mockFetch(standIn);
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: standIn.sessions.issue('amara') }));
  const { result } = renderHook(() => useGatewayRequest('query Device { device }'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const queryKey = ['Device'];
  client.setQueryDefaults(queryKey, {
    queryFn: (caller) => result.current(undefined, caller),
    retry: false,
  });
  client.setQueryData(queryKey, { state: 'online', usage: { today: 1 } });

  const partial = { data: { state: 'online', usage: null }, errors: [{ path: ['usage'] }] };
  standIn.faults.set('gateway', { delay: 50, status: 200, body: partial, times: 1 });
  client.refetchQueries({ queryKey });
  await new Promise((resolve) => setTimeout(resolve, 20));
  const data = { state: 'paused', usage: { today: 2 } };
  standIn.faults.set('gateway', { status: 200, body: { data } });
  await client.refetchQueries({ queryKey });
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(client.getQueryData(queryKey)).toEqual(data);
});
