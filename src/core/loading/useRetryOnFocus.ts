import { type Query, useQueryClient } from '@tanstack/react-query';
import { useOnFocus } from './useOnFocus';

// Check the observers instead of the query's status, which is "success" even if `select` throws.
const hasFailed = ({ observers }: Query) =>
  observers.some((observer) => observer.getCurrentResult().isError);

/**
 * Refetches all failed queries on screen each time the screen gets focus. The hubs stay mounted
 * when the customer changes tabs, so the queries would not retry by themselves.
 */
export function useRetryOnFocus() {
  const queryClient = useQueryClient();
  useOnFocus(() => {
    const failed = { type: 'active', predicate: hasFailed } as const;
    queryClient.refetchQueries(failed, { cancelRefetch: false });
  });
}
