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

/** Returns a signal that is aborted when the current sign-in ends. */
export const getSignInSignal = () => signIn.signal;

const remember = (read: () => unknown) => () => {
  const remembered = read();
  return () => remembered === read();
};

/**
 * Call this before starting asynchronous work. It returns a function that is true while the same
 * sign-in is active. Work that ends after a sign-out must not write anything. Requests need no such
 * check, because `sendForCustomer` rejects after a sign-out.
 */
export const rememberSignIn = remember(getSignInSignal);

/** Like `rememberSignIn`, but stays true after a sign-out, until the next customer signs in. */
export const rememberCustomer = remember(() => customerNumber);
