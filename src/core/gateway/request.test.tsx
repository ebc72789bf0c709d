import { QueryClient } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { incrementCustomerNumber } from 'core/session/currentSignIn';
import { setupStore } from 'core/store';
import { setAuth, setGsmSessionId } from 'core/store/authSlice';
import { setUser, updateSessionContexts } from 'core/store/userSlice';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Provider } from 'react-redux';
import { createStandIn } from '../../../stand-in/createStandIn';
import { mockFetch } from '../../../stand-in/mockFetch';
import { useCorvRequest, useGatewayRequest } from './request';
import { useOrvoProtectRequest } from './useOrvoProtectRequest';

const query = 'query Bill { bill }';

function renderRequest(useRequest: typeof useCorvRequest = useGatewayRequest) {
  const store = setupStore();
  store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'old' } }));
  const { result } = renderHook(() => useRequest(query), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { store, result };
}

// Comes first, because the setting is read only once.
test('requests to the home Wi-Fi use the timeout that was fetched at app start', async () => {
  const standIn = createStandIn();
  mockFetch(standIn);
  standIn.faults.set('gateway', { delay: 60_000 });
  jest.useFakeTimers();
  for (const timeout of [20_000, 30_000]) {
    remoteValues.axios_corv_timeout = timeout;
    const request = renderRequest(useCorvRequest).result.current();
    const outcome = expect(request).rejects.toThrow('timeout of 20000ms exceeded');
    await jest.advanceTimersByTimeAsync(20_000);
    await outcome;
  }
  jest.useRealTimers();
});

test.each([
  ['a new sales session', setGsmSessionId({ id: 'new', lastUpdated: 1 }), false],
  ['a new token', setAuth({ oAuth2Tokens: { accessToken: 'new' } }), false],
  ['a sales journey', updateSessionContexts({ 'my-orvo-tv': {} }), false],
  ['a new sign-in', setUser({ signInId: 'new' }), true],
])('whether %s re-renders components that use the gateway', (_, news, isRedrawn) => {
  const { store, result } = renderRequest();
  const request = result.current;

  act(() => void store.dispatch(news));

  expect(result.current !== request).toBe(isRedrawn);
});

test.each([
  ['gateway', useGatewayRequest],
  ['home Wi-Fi', useCorvRequest],
  ['insurer', useOrvoProtectRequest],
])(
  'an old screen sends the newest token to the %s, but never the next customer’s',
  async (_, useRequest) => {
    const send = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Refused'));
    const { store, result } = renderRequest(useRequest);
    const request = result.current;
    act(() => void store.dispatch(setAuth({ oAuth2Tokens: { accessToken: 'new' } })));

    await expect(request()).rejects.toThrow();
    const sent = send.mock.calls.map(([address, more]) => new Request(address, more));
    expect(sent[0]?.headers.get('authorization')).toBe('Bearer new');

    incrementCustomerNumber();
    await expect(request()).rejects.toThrow('The customer has signed out');
    expect(send).toHaveBeenCalledTimes(1);
    send.mockRestore();
  },
);

describe('a partial response', () => {
  afterEach(() => jest.restoreAllMocks());

  const queryKey = ['Device'];
  const last = { state: 'online', usage: { today: 1 } };

  function start() {
    const standIn = createStandIn();
    mockFetch(standIn);
    const store = setupStore();
    store.dispatch(setAuth({ oAuth2Tokens: standIn.sessions.issue('amara') }));
    const { result } = renderHook(() => useGatewayRequest('query Device { device }'), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
    client.setQueryDefaults(queryKey, {
      queryFn: (caller) => result.current(undefined, caller),
      retry: false,
    });
    client.setQueryData(queryKey, last, { updatedAt: 1 });
    return { standIn, client };
  }

  // The code should be in a list.
  const failed = { path: ['usage'], cause: { errorCodes: 500 } };
  const refused = { ...failed, extensions: { code: 'FORBIDDEN' } };

  test.each([
    ['keeps the last data and its age if a field fails', failed, { ...last, state: 'paused' }, 1],
    ['removes what the customer may no longer see', refused, { state: 'paused', usage: null }, 2],
  ])('%s', async (_, error, data, updatedAt) => {
    const { standIn, client } = start();
    jest.spyOn(Date, 'now').mockReturnValue(2);
    const partial = { data: { state: 'paused', usage: null }, errors: [error] };
    standIn.faults.set('gateway', { status: 200, body: partial });
    await client.refetchQueries({ queryKey });
    expect(client.getQueryState(queryKey)).toMatchObject({ data, dataUpdatedAt: updatedAt });
  });

  test('does not replace a newer one if it is late', async () => {
    const { standIn, client } = start();
    const partial = { data: { state: 'online', usage: null }, errors: [failed] };
    standIn.faults.set('gateway', { delay: 50, status: 200, body: partial, times: 1 });
    client.refetchQueries({ queryKey });
    await new Promise((resolve) => setTimeout(resolve, 20));
    const data = { state: 'paused', usage: { today: 2 } };
    standIn.faults.set('gateway', { status: 200, body: { data } });
    await client.refetchQueries({ queryKey });
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(client.getQueryData(queryKey)).toEqual(data);
  });
});
