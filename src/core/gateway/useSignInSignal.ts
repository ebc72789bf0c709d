import { getSignInSignal } from 'core/session/currentSignIn';
import { useAppSelector } from 'core/store';

/**
 * Returns the signal of the sign-in during which the component was rendered. Pass it to requests, so
 * that a late call from an old screen is not sent with the next customer's token.
 */
export function useSignInSignal() {
  // Re-renders the component after a sign-in.
  useAppSelector(({ user }) => user.signInId);
  return getSignInSignal();
}
