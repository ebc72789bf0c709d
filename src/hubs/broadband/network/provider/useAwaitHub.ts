import { useQuery } from 'core/gateway/cache/useQuery';
import { millisecondsInMinute } from 'date-fns/constants';
import { useFetchHub } from '../changes/useFetchHub';

/**
 * Checks once a minute whether an offline hub is back, for example after a restart, and then updates
 * all screens. Does not refetch the hub query itself: that would hide tiles of the Broadband tab each
 * time, and a failure would replace an open form with an error page.
 */
export function useAwaitHub(isOffline: boolean) {
  const fetchHub = useFetchHub();
  useQuery({
    queryKey: ['IsHubOffline'],
    queryFn: async () => (await fetchHub()).isOffline,
    enabled: isOffline,
    initialData: true,
    staleTime: millisecondsInMinute,
    // A failed query is retried at growing intervals, so that phones do not overload the platform.
    refetchInterval: ({ state }) => state.status !== 'error' && millisecondsInMinute,
  });
}
