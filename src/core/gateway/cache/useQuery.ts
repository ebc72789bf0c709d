import {
  type DefaultError,
  hashKey,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery as useAnyQuery,
} from '@tanstack/react-query';
import { createContext, use } from 'react';
import { useIsVisible } from './useIsVisible';

// Exported for the generated hooks. See codegen.ts.
export {
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
} from '@tanstack/react-query';

/** Collects the hashes of the queries that the components inside the provider fetch. */
export const UsedQueriesContext = createContext<Set<string> | null>(null);

/**
 * Subscribes to a query only while its screen is visible. A screen that gets the focus again thus
 * refetches what is stale, and a hidden one sends nothing. All queries of the app use this hook.
 */
export function useQuery<Response = unknown, Failure = DefaultError, Data = Response>(
  options: UseQueryOptions<Response, Failure, Data, QueryKey>,
): UseQueryResult<Data, Failure> {
  // Passed on, because the library would otherwise calculate it again.
  const queryHash = hashKey(options.queryKey);
  const usedQueries = use(UsedQueriesContext);
  if (options.enabled !== false) usedQueries?.add(queryHash);
  return useAnyQuery({ subscribed: useIsVisible(), queryHash, ...options });
}
