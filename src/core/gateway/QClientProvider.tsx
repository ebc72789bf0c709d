import { QueryClientProvider } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { type PropsWithChildren, useState } from 'react';
import { offlineCache } from './offlineCache';
import { createQueryClient, getQueryConfigValues } from './queryClient';

/** Holds what the servers have told; on request also across a restart. */
export function QClientProvider({ children }: PropsWithChildren) {
  const [client] = useState(createQueryClient);
  const [{ persistOffline }] = useState(getQueryConfigValues);

  return persistOffline ? (
    <PersistQueryClientProvider client={client} persistOptions={offlineCache}>
      {children}
    </PersistQueryClientProvider>
  ) : (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
}
