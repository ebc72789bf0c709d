import { IsRestoringProvider, QueryClientProvider } from '@tanstack/react-query';
import { type RootState, useAppSelector } from 'core/store';
import { noop } from 'helpers/values';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { healQueries } from './healQueries';
import { clearStoredResponses, persistResponses, restoreResponses } from './offlineCache';
import { createQueryClient, getQueryConfigValues } from './queryClient';

/**
 * Returns a cache that no earlier sign-in has used. Late work of the previous customer can then
 * only write into the cache that it started with.
 */
function useOwnClient() {
  const owner = useAppSelector(({ user }) => user.signInId);
  const [cache, setCache] = useState(() => ({ owner, client: createQueryClient() }));
  if (cache.owner === owner) return cache.client;
  const next = { owner, client: cache.owner ? createQueryClient() : cache.client };
  setCache(next);
  return next.client;
}

/** Provides the query cache. If a remote setting allows it, the cache also survives a restart. */
export function QClientProvider({ children }: PropsWithChildren) {
  const store = useStore<RootState>();
  const client = useOwnClient();
  const [{ persistOffline, retry }] = useState(getQueryConfigValues);
  const [isRestoring, setIsRestoring] = useState(persistOffline);

  useEffect(() => {
    if (isRestoring) restoreResponses(client, store).then(() => setIsRestoring(false));
    else if (persistOffline) return persistResponses(client, store);
    // The setting may have been on during an earlier run.
    else clearStoredResponses().catch(noop);
  }, [client, store, persistOffline, isRestoring]);

  // The operator can switch off all retries, for example to relieve the gateway.
  useEffect(() => (retry > 0 ? healQueries(client) : undefined), [client, retry]);

  return (
    <QueryClientProvider client={client}>
      <IsRestoringProvider value={isRestoring}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  );
}
