import { useGatewayRequest } from 'core/gateway/request';
import {
  PrimeAuthorizationDocument,
  type PrimeAuthorizationMutation,
  usePrimeAuthorizationMutation,
} from 'core/operations/primeAuthorization.generated';
import { rememberSignIn } from 'core/session/signInNumber';
import { useAppDispatch } from 'core/store';
import { setUser } from 'core/store/userSlice';

/** Asks what the identity service still requires of the customer, and stores the answer. */
export function usePrimeActions(onSettled: (hasSucceeded: boolean) => void) {
  const dispatch = useAppDispatch();
  const request = useGatewayRequest<PrimeAuthorizationMutation | null, object>(
    PrimeAuthorizationDocument,
  );

  return usePrimeAuthorizationMutation({
    async mutationFn(variables) {
      const isSameSignIn = rememberSignIn();
      const response = await request(variables);
      const outcome = response?.identity?.primeAuthorization;
      // Taken for "nothing is pending", errors would let the customer past a journey that is due.
      if (!outcome) throw new Error('primeAuthorization was answered without data');
      if (isSameSignIn()) dispatch(setUser({ actions: outcome.actions ?? undefined }));
      return response;
    },
    onSettled: (response) => onSettled(Boolean(response)),
  });
}
