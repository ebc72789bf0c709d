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

test('a change waits for the network, and is sent once', async () => {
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

test('whoever comes back to the app sees what is true now', async () => {
  const queryFn = jest.fn().mockResolvedValue('answer');
  const leave = new QueryObserver(queryClient, { queryKey: ['a'], queryFn }).subscribe(noop);
  await settle();
  changeAppState(false);
  changeAppState(true);
  await settle();
  expect(queryFn).toHaveBeenCalledTimes(2);
  leave();
});
