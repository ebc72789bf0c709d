let customerNumber = 0;
let signIn = new AbortController();

/** Called when a sign-out begins, and after each successful sign-in. */
export function endSignIn() {
  const ended = signIn;
  signIn = new AbortController();
  ended.abort();
}

/** Called after each successful sign-in. */
export function incrementCustomerNumber() {
  customerNumber += 1;
  endSignIn();
}

/** Returns a number that stays the same after a sign-out, until the next customer signs in. */
export const getCustomerNumber = () => customerNumber;

/**
 * Returns a signal that is aborted when the current sign-in ends. Call this before starting
 * asynchronous work, because work that ends after a sign-out must not write anything. Requests need
 * no such check: `sendForCustomer` rejects after a sign-out.
 */
export const getSignInSignal = () => signIn.signal;
