import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { appState } from 'platform/appState';
import { network } from 'platform/network';
import { limitRetries } from '../failures';
import { neverStored } from './offlineCache';

// Pauses queries and mutations while the device is offline. `useChange` opts out: its changes fail
// at once.
onlineManager.setEventListener((setOnline) =>
  network.subscribe(({ isConnected }) => setOnline(isConnected !== false)),
);

// Refetches stale queries when the customer returns to the app.
focusManager.setEventListener(appState.subscribe);

export const getQueryConfigValues = () => ({
  gcTime: KovaRemoteConfig.CACHE_DEFAULT_CACHE_TIME,
  staleTime: KovaRemoteConfig.CACHE_DEFAULT_STALE_TIME,
  persistOffline: KovaRemoteConfig.CACHE_PERSIST_OFFLINE,
  retry: KovaRemoteConfig.QUERY_RETRIES,
});

export function createQueryClient() {
  const { gcTime, staleTime, retry } = getQueryConfigValues();
  const client = new QueryClient({
    defaultOptions: {
      queries: {
        // Hidden screens are not subscribed to their queries, but still show their responses.
        gcTime: Infinity,
        staleTime,
        retry: limitRetries(retry),
        // A query that has failed is retried when a screen mounts, unless another screen is already
        // using that query.
        retryOnMount: (query) => query.getObserversCount() < 2,
        // Android tells the app about the network even in the background. Nobody is looking then, and
        // thousands of phones get their connection back at the same moment.
        refetchOnReconnect: () => focusManager.isFocused(),
      },
    },
  });
  for (const name of neverStored) client.setQueryDefaults([name], { gcTime });
  return client;
}
