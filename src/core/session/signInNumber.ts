let signInNumber = 0;
let customerNumber = 0;

/** Called when a sign-out begins, and after each successful sign-in. */
export function incrementSignInNumber() {
  signInNumber += 1;
}

/** Called after each successful sign-in. */
export function incrementCustomerNumber() {
  customerNumber += 1;
  incrementSignInNumber();
}

const remember = (read: () => number) => () => {
  const remembered = read();
  return () => remembered === read();
};

/**
 * Call this before starting asynchronous work. It returns a function that is true while the same
 * sign-in is active. Work that ends after a sign-out must not write anything.
 */
export const rememberSignIn = remember(() => signInNumber);

/** Like `rememberSignIn`, but stays true after a sign-out, until the next customer signs in. */
export const rememberCustomer = remember(() => customerNumber);

/**
 * Like `rememberSignIn`, but stays true during a sign-in. For links that wait until the customer
 * has signed in.
 */
export const rememberSignOuts = remember(() => signInNumber - customerNumber);
