import { focusManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse } from 'axios';
import { noop } from 'helpers/values';
import { healQueries, notePartialResponse } from './healQueries';

const queryKey = ['Mobile'];
const fail = (status?: number) =>
  new AxiosError('Failed', undefined, undefined, undefined, { status } as AxiosResponse);

/** Shows a query on a screen. Each call takes the next result; the last one repeats. */
async function open(...results: (string | Error)[]) {
  const client = new QueryClient();
  const stop = healQueries(client);
  const queryFn = jest.fn(async () => {
    const result = results.length > 1 ? results.shift() : results[0];
    if (result instanceof Error) throw result;
    notePartialResponse(client.getQueryCache().find({ queryKey }), result === 'partial');
    return result;
  });
  const observer = new QueryObserver(client, { queryKey, queryFn, retry: false });
  const states = new Set<string>();
  const close = observer.subscribe(({ status }) => states.add(status));
  await seconds(0);
  return { client, queryFn, observer, states, close, stop };
}

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

test('retries a failed query less and less often, and shows the error until it succeeds', async () => {
  const { queryFn, observer, states } = await open(fail(503), fail(503), fail(503), 'data');
  states.clear();
  await seconds(10);
  expect(queryFn).toHaveBeenCalledTimes(2);
  await seconds(59);
  expect(queryFn).toHaveBeenCalledTimes(3);
  expect([...states]).toEqual([]);
  await seconds(1);
  expect(observer.getCurrentResult().data).toBe('data');
  await seconds(3600);
  expect(queryFn).toHaveBeenCalledTimes(4);
});

test('a partial response is stale, and replaced by a complete one', async () => {
  const { observer, queryFn } = await open('partial', 'data');
  expect(observer.getCurrentResult()).toMatchObject({ data: 'partial', isStale: true });
  await seconds(10);
  expect(observer.getCurrentResult().data).toBe('data');
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test.each<[string, Error, (app: Awaited<ReturnType<typeof open>>) => void]>([
  ['after a refusal', fail(404), noop],
  ['in the background', fail(503), () => focusManager.setFocused(false)],
  ['once the screen has closed', fail(503), ({ close }) => close()],
  ['once the app has closed', fail(503), ({ stop }) => stop()],
])('does not retry %s', async (_, failure, act) => {
  const app = await open(failure);
  act(app);
  await seconds(600);
  expect(app.queryFn).toHaveBeenCalledTimes(1);
});
