import { type Query, useQueryClient } from '@tanstack/react-query';
import { useOnFocus } from './useOnFocus';

// Not the query's own status: it is a success even if `select` throws.
const hasFailed = ({ observers }: Query) =>
  observers.some((observer) => observer.getCurrentResult().isError);

/**
 * Retries what has failed each time the customer comes to the screen. The hubs stay mounted behind
 * their tabs, so no mount does it for them.
 */
export function useRetryOnFocus() {
  const queryClient = useQueryClient();
  useOnFocus(() => {
    const failed = { type: 'active', predicate: hasFailed } as const;
    queryClient.refetchQueries(failed, { cancelRefetch: false });
  });
}
