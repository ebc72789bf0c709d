import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';

/** False for a stored response that no screen has used since the start. */
const canRefetch = ({ options }: Query) => typeof options.queryFn === 'function';

/**
 * Refetches a query after a change, also for hidden screens. Otherwise, they would show the old value
 * for a moment when the customer returns to them.
 */
export function refetchForAll(queryClient: QueryClient, queryKey: QueryKey) {
  queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  return queryClient.refetchQueries({ queryKey, predicate: canRefetch });
}
