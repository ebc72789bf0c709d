import {
  type DefaultError,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery as useAnyQuery,
} from '@tanstack/react-query';
import { useIsVisible } from './useIsVisible';

// Exported for the generated hooks. See codegen.ts.
export {
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
} from '@tanstack/react-query';

/**
 * Subscribes to a query only while its screen is visible. A screen that gets the focus again thus
 * refetches what is stale, and a hidden one sends nothing. All queries of the app use this hook.
 */
export const useQuery = <Response = unknown, Failure = DefaultError, Data = Response>(
  options: UseQueryOptions<Response, Failure, Data, QueryKey>,
): UseQueryResult<Data, Failure> => useAnyQuery({ subscribed: useIsVisible(), ...options });
