import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { appState } from 'platform/appState';
import { network } from 'platform/network';

// Changes wait until the device is online, and are never sent twice.
onlineManager.setEventListener((setOnline) =>
  network.subscribe(({ isConnected }) => setOnline(isConnected !== false)),
);

// Whoever comes back to the app finds stale answers asked for again.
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
        // A screen that failed asks again when it is opened anew, but not for joining another.
        retryOnMount: (query) => query.getObserversCount() < 2,
      },
    },
  });
}
