import { sessionEnded } from 'config/copy/signIn';
import { showAlert } from 'platform/alert';

let lastRejected: string | undefined;

/**
 * Tells the customer that their session has ended, and offers to sign in again. Each rejected refresh
 * token is mentioned only once until the app restarts, because the app keeps trying to use it.
 */
export function offerNewSignIn(refreshToken: string, openLogin: () => unknown) {
  if (refreshToken === lastRejected) return;
  lastRejected = refreshToken;
  showAlert(sessionEnded.title, sessionEnded.body, [
    { text: sessionEnded.laterButton, style: 'cancel' },
    { text: sessionEnded.signInButton, onPress: openLogin },
  ]);
}
