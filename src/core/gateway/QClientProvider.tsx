import { IsRestoringProvider, QueryClientProvider } from '@tanstack/react-query';
import type { RootState } from 'core/store';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { healQueries } from './healQueries';
import { persistResponses, restoreResponses } from './offlineCache';
import { createQueryClient, getQueryConfigValues } from './queryClient';

/** Provides the query cache. If a remote setting allows it, the cache also survives a restart. */
export function QClientProvider({ children }: PropsWithChildren) {
  const store = useStore<RootState>();
  const [client] = useState(createQueryClient);
  const [{ persistOffline }] = useState(getQueryConfigValues);
  const [isRestoring, setIsRestoring] = useState(persistOffline);

  useEffect(() => {
    if (isRestoring) restoreResponses(client, store).then(() => setIsRestoring(false));
    else if (persistOffline) return persistResponses(client, store);
  }, [client, store, persistOffline, isRestoring]);

  useEffect(() => healQueries(client), [client]);

  return (
    <QueryClientProvider client={client}>
      <IsRestoringProvider value={isRestoring}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  );
}
