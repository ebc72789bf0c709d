import { focusManager, onlineManager, type Query, type QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { noop } from 'helpers/values';

export const FIRST_DELAY = 10_000;

/** Each retry waits twice as long as the one before, up to five minutes. */
export const getNextDelay = (delay: number) => Math.min(delay * 2, 5 * 60_000);

const partialQueries = new WeakSet<Query>();

/** Call this with each response to a query. A query with missing fields is retried. */
export function notePartialResponse(query: Query | undefined, isPartial: boolean) {
  if (query && isPartial) partialQueries.add(query);
  else if (query) partialQueries.delete(query);
}

/** False for a refusal, such as the status 404, which a retry would only repeat. */
const isTemporary = (failure: unknown) => {
  const status = isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
  return status < 400 || status >= 500 || status === 408 || status === 429;
};

const needsRetry = (query: Query) =>
  query.isActive() &&
  (partialQueries.has(query) || (query.state.status === 'error' && isTemporary(query.state.error)));

/**
 * Sends the query without changing its state, so that the screen keeps its error message or its old
 * data until there is a response.
 */
async function retry(client: QueryClient, query: Query) {
  const { queryKey, meta, state, observers } = query;
  const queryFn = observers.find(({ options }) => typeof options.queryFn === 'function')?.options
    .queryFn;
  if (typeof queryFn !== 'function') return;
  const { signal } = new AbortController();
  const data = await queryFn({ client, queryKey, meta, signal });
  // A refetch may have ended in the meantime.
  if (query.state === state) client.setQueryData(queryKey, data);
}

/**
 * Retries failed and partial queries while a screen uses them: after ten seconds, and then less and
 * less often. Returns a function that stops the retries.
 */
export function healQueries(client: QueryClient) {
  const timers = new Map<Query, ReturnType<typeof setTimeout>>();

  function plan(query: Query, delay: number) {
    const timer = setTimeout(async () => {
      const isAllowed = focusManager.isFocused() && onlineManager.isOnline();
      if (isAllowed && query.state.fetchStatus === 'idle') await retry(client, query).catch(noop);
      if (timers.get(query) !== timer) return;
      if (needsRetry(query)) plan(query, isAllowed ? getNextDelay(delay) : delay);
      else timers.delete(query);
    }, delay);
    timers.set(query, timer);
  }

  function stop(query: Query) {
    clearTimeout(timers.get(query));
    timers.delete(query);
  }

  const unsubscribe = client.getQueryCache().subscribe(({ query, type }) => {
    // A partial response is never fresh: the next screen that uses the query refetches it.
    if (type === 'updated' && partialQueries.has(query) && query.state.fetchStatus === 'idle') {
      query.invalidate();
    }
    if (!needsRetry(query)) stop(query);
    else if (!timers.has(query)) plan(query, FIRST_DELAY);
  });

  return () => {
    unsubscribe();
    for (const query of timers.keys()) stop(query);
  };
}
