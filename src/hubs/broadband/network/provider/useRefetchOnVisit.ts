import { useQueryClient } from '@tanstack/react-query';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useCorvContext } from './useCorvContext';

/**
 * Refetches the hub each time the customer opens the page or returns to it, if it is stale. The query
 * does not do so by itself, because it belongs to the navigator, which stays open while its pages
 * change.
 */
export function useRefetchOnVisit(isWanted: boolean) {
  const queryClient = useQueryClient();
  const { corvQueryKey } = useCorvContext();
  useOnFocus(() => {
    if (!isWanted) return;
    queryClient.refetchQueries(
      { queryKey: corvQueryKey, type: 'active', stale: true },
      { cancelRefetch: false },
    );
  });
}
