import type { InvalidateOptions, InvalidateQueryFilters, QueryClient } from '@tanstack/react-query';

/**
 * Marks everything about the customer as stale, and refetches what is visible. Call it after the
 * customer has been where they can pay, buy or cancel something. What editors write stays fresh.
 */
export const expireCustomerData = (
  queryClient: QueryClient,
  options?: Pick<InvalidateQueryFilters, 'refetchType'> & InvalidateOptions,
) =>
  queryClient.invalidateQueries({ ...options, predicate: ({ meta }) => !meta?.isContent }, options);
