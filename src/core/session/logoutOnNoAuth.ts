import { isVantorUnauthenticatedCall } from 'core/gateway/failures';

/** Signs the customer out when the gateway no longer knows them. */
export function logoutOnNoAuth(failure: unknown, logout: () => unknown) {
  if (isVantorUnauthenticatedCall(failure)) logout();
}
