import { useGatewayRequest } from 'core/gateway/request';
import {
  PrimeAuthorizationDocument,
  type PrimeAuthorizationMutation,
  usePrimeAuthorizationMutation,
} from 'core/operations/primeAuthorization.generated';
import { useAppDispatch } from 'core/store';
import { setUser } from 'core/store/userSlice';

/**
 * Fetches and stores the actions that the identity service requires of the customer, such as
 * confirming their email address.
 */
export function usePrimeActions(onSettled: (hasSucceeded: boolean) => void) {
  const dispatch = useAppDispatch();
  const request = useGatewayRequest<PrimeAuthorizationMutation | null, object>(
    PrimeAuthorizationDocument,
  );

  return usePrimeAuthorizationMutation({
    async mutationFn(variables) {
      const response = await request(variables);
      const outcome = response?.identity?.primeAuthorization;
      // A failed response must not count as "no pending actions". Otherwise the customer could skip
      // a required journey.
      if (!outcome) throw new Error('The response to primeAuthorization contains no data');
      dispatch(setUser({ actions: outcome.actions ?? undefined }));
      return response;
    },
    onSettled: (response) => onSettled(Boolean(response)),
  });
}
