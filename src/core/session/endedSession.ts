import { sessionEnded as texts } from 'config/copy/signIn';
import { isSameDay } from 'date-fns/isSameDay';
import { showAlert } from 'platform/alert';
import { isCustomerBusy } from './openTasks';

type EndedSession = {
  /** False once the customer has signed out. */
  isCurrent(): boolean;
  signInAgain(): unknown;
};

let ended: EndedSession | undefined;
/** True from the moment the session is rejected until the next sign-in, also after the sign-out. */
let hasEnded = false;
let isOffered = false;
/** 0 unless the customer has answered "Not now". */
let declinedAt = 0;

/**
 * Call this when something that the customer has asked for has failed. If that is because their
 * session has ended, offers to sign in again and returns true.
 */
export function offerSignIn(): boolean {
  if (!ended?.isCurrent()) return false;
  if (isOffered) return true;

  isOffered = true;
  const { signInAgain } = ended;
  const decline = () => {
    isOffered = false;
    declinedAt = Date.now();
  };
  const accept = () => {
    isOffered = false;
    declinedAt = 0;
    return signInAgain();
  };
  showAlert(texts.title, texts.body, [
    { text: texts.laterButton, style: 'cancel', onPress: decline },
    { text: texts.signInButton, onPress: accept },
  ]);
  return true;
}

/**
 * Call this before signing the customer out because the gateway rejects their session. Tells them why
 * the login screen opens, unless the question of `offerSignIn` is still open.
 */
export function explainSignOut() {
  hasEnded = true;
  if (!isOffered) showAlert(texts.title, texts.body);
}

/**
 * Call this each time the provider rejects the refresh token. The app still shows stored data, so
 * the customer can decline to sign in. Reminds them after each start and then once a day, but not in
 * the middle of something.
 */
export function endSession(session: EndedSession) {
  if (!ended?.isCurrent()) declinedAt = 0;
  ended = session;
  hasEnded = true;
  if (!isSameDay(declinedAt, Date.now()) && !isCustomerBusy()) offerSignIn();
}

/** Call this after a sign-in, and when the provider accepts a refresh token. */
export function resumeSession() {
  ended = undefined;
  hasEnded = false;
  // A phone loses the question if the customer leaves the app at the moment it opens.
  isOffered = false;
}

export const hasSessionEnded = () => hasEnded;
