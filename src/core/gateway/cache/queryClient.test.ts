import { MutationObserver, type QueryClient, QueryObserver } from '@tanstack/react-query';
import { noop } from 'helpers/values';
import { changeAppState } from 'platform/appState/memory';
import { reportNetworkState } from 'platform/network/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { createQueryClient } from './queryClient';

let queryClient: QueryClient;

beforeEach(() => {
  remoteValues.cache_default_stale_time = 0;
  queryClient = createQueryClient();
  queryClient.mount();
});
afterEach(() => {
  queryClient.clear();
  queryClient.unmount();
});

const settle = () => new Promise(setImmediate);
const connect = (isConnected: boolean) =>
  reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null });

test('a mutation waits for the network and is not retried', async () => {
  const mutationFn = jest.fn().mockRejectedValue(new Error('Refused'));
  connect(false);
  const change = new MutationObserver(queryClient, { mutationFn });
  change.mutate(undefined).catch(noop);
  await settle();
  expect(mutationFn).not.toHaveBeenCalled();

  connect(true);
  await settle();
  expect(change.getCurrentResult().isError).toBe(true);
  expect(mutationFn).toHaveBeenCalledTimes(1);
});

test('refetches when the customer returns to the app', async () => {
  const queryFn = jest.fn().mockResolvedValue('answer');
  const leave = new QueryObserver(queryClient, { queryKey: ['a'], queryFn }).subscribe(noop);
  await settle();
  changeAppState(false);
  changeAppState(true);
  await settle();
  expect(queryFn).toHaveBeenCalledTimes(2);
  leave();
});

test('refetches when the network returns, but in the background only once the customer returns', async () => {
  const queryFn = jest.fn().mockResolvedValue('answer');
  const leave = new QueryObserver(queryClient, { queryKey: ['a'], queryFn }).subscribe(noop);
  const countAfter = async (event: () => void) => {
    event();
    await settle();
    return queryFn.mock.calls.length;
  };
  const reconnect = () => [false, true].forEach(connect);
  expect(await countAfter(noop)).toBe(1);
  expect(await countAfter(reconnect)).toBe(2);
  changeAppState(false);
  expect(await countAfter(reconnect)).toBe(2);
  expect(await countAfter(() => changeAppState(true))).toBe(3);
  leave();
});

test('retries a failed query when its screen is reopened, but not when a second screen uses it', async () => {
  const queryFn = jest.fn().mockRejectedValue(new Error('Out of order'));
  async function openScreen() {
    const close = new QueryObserver(queryClient, {
      queryKey: ['a'],
      queryFn,
      retry: false,
    }).subscribe(noop);
    await settle();
    return close;
  }

  const screens = [await openScreen(), await openScreen()];
  expect(queryFn).toHaveBeenCalledTimes(1);

  for (const close of screens) close();
  const close = await openScreen();
  expect(queryFn).toHaveBeenCalledTimes(2);
  close();
});

test('keeps responses for hidden screens, but discards secrets', async () => {
  jest.useFakeTimers();
  const client = createQueryClient();
  for (const name of ['Mobile', 'WirelessConfigurations']) {
    await client.prefetchQuery({ queryKey: [name], queryFn: async () => 'response' });
  }
  jest.advanceTimersByTime(30 * 60_000);
  const names = client
    .getQueryCache()
    .getAll()
    .flatMap(({ queryKey }) => queryKey);
  jest.useRealTimers();
  expect(names).toEqual(['Mobile']);
});
