import { focusManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse } from 'axios';
import { noop } from 'helpers/values';
import { healQueries } from './healQueries';

const fail = (status?: number) =>
  new AxiosError('Failed', undefined, undefined, undefined, { status } as AxiosResponse);

/** Shows queries on a screen. The gateway returns the result that was set last. */
async function open(names: readonly string[], failure: Error | undefined) {
  const client = new QueryClient();
  const gateway = { failure };
  const stop = healQueries(client);
  const queryFn = jest.fn(async () => {
    if (gateway.failure) throw gateway.failure;
    return 'data';
  });
  const observers = names.map(
    (name) => new QueryObserver(client, { queryKey: [name], queryFn, retry: false }),
  );
  const states = new Set<string>();
  const closes = observers.map((observer) =>
    observer.subscribe(({ status }) => states.add(status)),
  );
  await seconds(0);
  states.clear();
  queryFn.mockClear();
  return {
    gateway,
    queryFn,
    states,
    stop,
    read: () => observers.map((observer) => observer.getCurrentResult().data),
    close: () => closes.forEach((close) => void close()),
  };
}

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  // The delays are exactly as long as planned.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => {
  focusManager.setFocused(undefined);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([503, 401])('after a %i, one query retries for all, ever less often', async (status) => {
  const { gateway, queryFn, states, read } = await open(
    ['Mobile', 'UserBills', 'VipStatus'],
    fail(status),
  );
  await seconds(3600);
  expect(queryFn.mock.calls.length).toBeLessThan(20);
  expect([...states]).toEqual([]);

  gateway.failure = undefined;
  await seconds(300);
  expect(read()).toEqual(['data', 'data', 'data']);
  queryFn.mockClear();
  await seconds(3600);
  expect(queryFn).not.toHaveBeenCalled();
});

test.each<[string, Error, (app: Awaited<ReturnType<typeof open>>) => void]>([
  ['after a refusal', fail(404), noop],
  ['in the background', fail(503), () => focusManager.setFocused(false)],
  ['once the screen has closed', fail(503), ({ close }) => close()],
  ['once the app has closed', fail(503), ({ stop }) => stop()],
])('does not retry %s', async (_, failure, act) => {
  const app = await open(['Mobile'], failure);
  act(app);
  await seconds(600);
  expect(app.queryFn).not.toHaveBeenCalled();
});

test('a query that is removed during a retry does not hold up the others', async () => {
  const client = new QueryClient();
  healQueries(client);
  const queryFn = jest.fn().mockRejectedValue(fail(503));
  const show = (name: string) =>
    new QueryObserver(client, { queryKey: [name], queryFn, retry: false }).subscribe(noop);

  const close = show('Mobile');
  await seconds(1);
  queryFn.mockReturnValueOnce(new Promise(noop));
  client.refetchQueries();
  close();
  client.clear();

  show('UserBills');
  // Always retries the query that failed first.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  await seconds(1);
  queryFn.mockResolvedValue('data');
  await seconds(20);
  expect(client.getQueryData(['UserBills'])).toBe('data');
});
