import { notifyManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';

/**
 * True from the moment at which a query is invalidated, for example after a change or a restart,
 * until it has been refetched successfully.
 */
export function useIsOutdated(queryKey: QueryKey) {
  const queryClient = useQueryClient();
  const subscribe = useCallback(
    (notify: () => void) => queryClient.getQueryCache().subscribe(notifyManager.batchCalls(notify)),
    [queryClient],
  );
  return useSyncExternalStore(
    subscribe,
    () => !!queryClient.getQueryState(queryKey)?.isInvalidated,
  );
}
