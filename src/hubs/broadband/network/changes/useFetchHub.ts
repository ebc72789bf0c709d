import { useQueryClient } from '@tanstack/react-query';
import { useCorvRequest } from 'core/gateway/request';
import { rememberSignIn } from 'core/session/signInNumber';
import { type HubResponse, selectHub } from '../provider/selectors';
import { useWhichBroadbandHubQuery } from '../provider/useWhichBroadbandHubQuery';

/**
 * Fetches the hub for all pages, but fails for its caller alone: a failed refetch would put an
 * error page in the place of the form that the customer is about to send again.
 */
export function useFetchHub() {
  const queryClient = useQueryClient();
  const { document, getKey } = useWhichBroadbandHubQuery();
  const ask = useCorvRequest<HubResponse, object>(document);

  return async () => {
    const isSameSignIn = rememberSignIn();
    const answer = await ask({});
    if (isSameSignIn()) queryClient.setQueriesData({ queryKey: getKey() }, answer);
    return selectHub(answer);
  };
}
