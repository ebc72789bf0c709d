import { HUNG_AFTER } from 'helpers/timeLimits';
import { noop } from 'helpers/values';
import { getSignInSignal } from './currentSignIn';

/** Thrown by a request if the customer who made it has signed out. */
export class SignedOut extends Error {
  constructor() {
    super('The customer has signed out');
  }
}

const sentAt = new Map<AbortController, number>();

/**
 * Sends a request to a service that answers about a customer. Rejects as soon as the customer signs
 * out, so that no response reaches the next customer.
 *
 * Pass the signal on to the request if it only reads data. A change ignores the signal, because the
 * customer wants it to be made although they have signed out.
 */
export async function sendForCustomer<Response>(
  send: (signal: AbortSignal) => Promise<Response>,
  signIn = getSignInSignal(),
): Promise<Response> {
  if (signIn.aborted) throw new SignedOut();
  const request = new AbortController();
  let end = noop;
  const signedOut = new Promise<never>((_, reject) => {
    end = () => {
      reject(new SignedOut());
      request.abort();
    };
  });
  signIn.addEventListener('abort', end);
  sentAt.set(request, Date.now());
  try {
    return await Promise.race([send(request.signal), signedOut]);
  } finally {
    signIn.removeEventListener('abort', end);
    sentAt.delete(request);
  }
}

/**
 * Call this when the customer presses "Try again". Browsers and Android send only five or six
 * requests at a time to one server, so hung requests would block the new ones.
 */
export function abortHungQueries() {
  for (const [request, time] of sentAt) {
    if (Date.now() - time > HUNG_AFTER) request.abort();
  }
}
