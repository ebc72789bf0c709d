import { notifyManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';

/**
 * True if the cached data is from before a change or a restart: while the query is being refetched,
 * and if that fails or the response is partial.
 */
export function useIsOutdated(queryKey: QueryKey) {
  const queryClient = useQueryClient();
  const subscribe = useCallback(
    (notify: () => void) => queryClient.getQueryCache().subscribe(notifyManager.batchCalls(notify)),
    [queryClient],
  );
  return useSyncExternalStore(subscribe, () => {
    const query = queryClient.getQueryState(queryKey);
    const isSettled = query?.fetchStatus === 'idle' && query.status === 'success';
    return !!query?.isInvalidated && !isSettled;
  });
}
