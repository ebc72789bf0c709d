import { useQueryClient } from '@tanstack/react-query';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useCorvContext } from './useCorvContext';

/**
 * Refetches the hub each time the customer opens the page or returns to it, if it is stale. The query
 * does not do so by itself, because it belongs to the navigator, which stays open while its pages
 * change. Set `isAlways` for a form in which the customer chooses devices, because a missing device may
 * have joined a moment ago.
 */
export function useRefetchOnVisit({ isAlways = false } = {}) {
  const queryClient = useQueryClient();
  const { corvQueryKey } = useCorvContext();
  useOnFocus(() => {
    const stale = isAlways ? undefined : true;
    queryClient.refetchQueries(
      { queryKey: corvQueryKey, type: 'active', stale },
      { cancelRefetch: false },
    );
  });
}
