import { useQueryClient } from '@tanstack/react-query';
import { useCorvRequest } from 'core/gateway/request';
import { rememberSignIn } from 'core/session/signInNumber';
import { type HubResponse, selectHub } from '../provider/selectors';
import { useWhichBroadbandHubQuery } from '../provider/useWhichBroadbandHubQuery';

/**
 * Returns a function that fetches the hub and updates the cache for all screens. If the request
 * fails, the cache stays unchanged. A failed refetch would instead show an error page in place of
 * the form that the customer is about to resubmit.
 */
export function useFetchHub() {
  const queryClient = useQueryClient();
  const { document, getKey } = useWhichBroadbandHubQuery();
  const request = useCorvRequest<HubResponse, object>(document);

  return async () => {
    const isSameSignIn = rememberSignIn();
    const response = await request({});
    if (isSameSignIn()) queryClient.setQueriesData({ queryKey: getKey() }, response);
    return selectHub(response);
  };
}
