import { notifyManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';

/**
 * True if the cached data is from before a change, a visit to the operator's site or a restart, until
 * the query has been refetched. Also true if that fails or the response is partial.
 */
export function useIsOutdated(queryKey: QueryKey) {
  const queryClient = useQueryClient();
  const subscribe = useCallback(
    (notify: () => void) => queryClient.getQueryCache().subscribe(notifyManager.batchCalls(notify)),
    [queryClient],
  );
  return useSyncExternalStore(
    subscribe,
    () => queryClient.getQueryState(queryKey)?.isInvalidated ?? false,
  );
}
