import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCorvRequest } from 'core/gateway/request';

type QueryHook = { document: string; getKey(): QueryKey };

/**
 * Returns a function that sends a query without variables and updates the cache for all screens. If
 * the request fails, the cache stays unchanged. A failed refetch would instead show an error page in
 * place of the form that the customer is about to resubmit.
 */
export function useFetch<Response>({ document, getKey }: QueryHook) {
  const queryClient = useQueryClient();
  const request = useCorvRequest<Response, object>(document);

  return async () => {
    const response = await request({});
    queryClient.setQueriesData({ queryKey: getKey() }, response);
    return response;
  };
}
