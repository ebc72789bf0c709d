import { focusManager, onlineManager, type Query, QueryClient } from '@tanstack/react-query';
import { FIRST_RETRY_DELAY, LONGEST_RETRY_DELAY } from 'helpers/timeLimits';
import { mayPass } from '../failures';

/** Each retry waits twice as long as the one before, up to five minutes. */
export const getNextDelay = (delay: number) => Math.min(delay * 2, LONGEST_RETRY_DELAY);

/** Varies a delay by a quarter, because many phones lose the same server at the same moment. */
export const vary = (delay: number) => delay * (0.75 + Math.random() / 2);

const hasFailed = (query: Query) =>
  query.isActive() && query.state.status === 'error' && mayPass(query.state.error);

/**
 * Sends the query without changing its state, so that an error page stays until the server is back.
 * The response is not used.
 */
async function isAnswered({ queryKey, meta, observers }: Query) {
  const queryFn = observers.find(({ options }) => typeof options.queryFn === 'function')?.options
    .queryFn;
  if (typeof queryFn !== 'function') return false;
  const { signal } = new AbortController();
  return queryFn({ client: new QueryClient(), queryKey, meta, signal }).then(
    () => true,
    () => false,
  );
}

/**
 * Retries failed queries, including those with a partial response, while a screen uses them: after
 * ten seconds, and then less and less often. One of them is sent on behalf of all, and the others
 * follow once it succeeds. Returns a function that stops the retries.
 */
export function healQueries(client: QueryClient) {
  const failed = new Set<Query>();
  let delay = FIRST_RETRY_DELAY;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function plan() {
    clearTimeout(timer);
    if (failed.size > 0) timer = setTimeout(retry, vary(delay));
  }

  const refetch = (predicate: (query: Query) => boolean) => client.refetchQueries({ predicate });

  async function retry() {
    const one = [...failed][Math.floor(Math.random() * failed.size)];
    if (one && focusManager.isFocused() && onlineManager.isOnline()) {
      delay = getNextDelay(delay);
      if (one.state.data !== undefined || (await isAnswered(one))) {
        await refetch((query) => query === one);
      }
      if (!failed.has(one)) await refetch((query) => failed.has(query));
    }
    plan();
  }

  const unsubscribe = client.getQueryCache().subscribe(({ type, query }) => {
    // A removed query never becomes idle if it was being fetched.
    const isRemoved = type === 'removed';
    if (query.state.fetchStatus !== 'idle' && !isRemoved) return;
    if (isRemoved || !hasFailed(query)) failed.delete(query);
    else if (!failed.has(query)) {
      // A query that has just failed is retried soon, however long the others have been waiting.
      failed.add(query);
      delay = FIRST_RETRY_DELAY;
      plan();
    }
  });

  return () => {
    unsubscribe();
    failed.clear();
    clearTimeout(timer);
  };
}
