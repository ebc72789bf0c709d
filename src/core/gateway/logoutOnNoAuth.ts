import { explainSignOut } from 'core/session/endedSession';
import { isVantorUnauthenticatedCall } from './failures';

/** Signs the customer out if the gateway no longer accepts their session. */
export function logoutOnNoAuth(failure: unknown, logout: () => unknown) {
  if (!isVantorUnauthenticatedCall(failure)) return;
  explainSignOut();
  logout();
}
