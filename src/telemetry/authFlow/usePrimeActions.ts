import type { FieldErrors } from 'core/gateway/completeResponse';
import { useBlockingRequest } from 'core/gateway/request';
import {
  PrimeAuthorizationDocument,
  type PrimeAuthorizationMutation,
  usePrimeAuthorizationMutation,
} from 'core/operations/primeAuthorization.generated';
import { useAppDispatch } from 'core/store';
import { setUser } from 'core/store/userSlice';

const readActions = ({ identity }: PrimeAuthorizationMutation) =>
  identity?.primeAuthorization?.actions ?? undefined;

/**
 * Without an error, a null means that nothing is pending. With one, the actions are unknown, and the
 * stored ones still apply. Otherwise, the customer could skip a required journey.
 */
const acceptKnownActions = (response: PrimeAuthorizationMutation, errors: FieldErrors) =>
  errors.length === 0 || readActions(response) ? response : undefined;

/**
 * Fetches and stores the actions that the identity service requires of the customer, such as
 * confirming their email address.
 */
export function usePrimeActions(onSettled: (hasSucceeded: boolean) => void) {
  const dispatch = useAppDispatch();
  const request = useBlockingRequest<PrimeAuthorizationMutation, object>(
    PrimeAuthorizationDocument,
    acceptKnownActions,
  );

  return usePrimeAuthorizationMutation({
    async mutationFn(variables) {
      const response = await request(variables);
      dispatch(setUser({ actions: readActions(response) }));
      return response;
    },
    onSettled: (response) => onSettled(Boolean(response)),
  });
}
