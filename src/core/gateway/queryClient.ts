import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { appState } from 'platform/appState';
import { network } from 'platform/network';

// Mutations are paused while the device is offline, and sent once when it is online again.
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
  return new QueryClient({
    defaultOptions: {
      queries: {
        gcTime,
        staleTime,
        retry,
        // A query that has failed is retried when a screen mounts, unless another screen is already
        // using that query.
        retryOnMount: (query) => query.getObserversCount() < 2,
      },
    },
  });
}
