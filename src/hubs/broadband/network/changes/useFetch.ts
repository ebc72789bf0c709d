import { type Query, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCorvRequest } from 'core/gateway/request';

type QueryHook = { document: string; getKey(): QueryKey };

/**
 * Returns a function that sends a query without variables and updates the cache for all screens. If
 * the request fails or the response is not usable, the cache stays unchanged. A failed refetch would
 * instead show an error page in place of the form that the customer is about to resubmit.
 */
export function useFetch<Response>(
  { document, getKey }: QueryHook,
  isUsable: (response: Response) => boolean = () => true,
) {
  const queryClient = useQueryClient();
  const request = useCorvRequest<Response, object>(document);

  return async () => {
    const sentAt = Date.now();
    const response = await request({});
    // A late response must not replace a newer one.
    const predicate = ({ state }: Query) => state.dataUpdatedAt <= sentAt;
    if (isUsable(response)) queryClient.setQueriesData({ queryKey: getKey(), predicate }, response);
    return response;
  };
}
