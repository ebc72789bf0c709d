import { useQueryClient } from '@tanstack/react-query';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useCorvContext } from './useCorvContext';

/**
 * Refetches the hub if it is stale when the screen gets the focus. The query does not do so by itself,
 * because it belongs to the provider, which stays visible while the customer moves between screens.
 */
export function useRefetchStaleHub() {
  const queryClient = useQueryClient();
  const { corvQueryKey } = useCorvContext();
  useOnFocus(() => {
    queryClient.refetchQueries(
      { queryKey: corvQueryKey, type: 'active', stale: true },
      { cancelRefetch: false },
    );
  });
}
