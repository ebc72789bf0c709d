let signInNumber = 0;
let customerNumber = 0;

/** Called when a sign-out begins, and with every customer who signs in. */
export function incrementSignInNumber() {
  signInNumber += 1;
}

/** Called when a sign-in is stored. */
export function incrementCustomerNumber() {
  customerNumber += 1;
  incrementSignInNumber();
}

const remember = (read: () => number) => () => {
  const remembered = read();
  return () => remembered === read();
};

/**
 * Work that outlasts its customer's session must write nothing. Call this when it begins;
 * the function that it returns tells at the end whether the same sign-in still holds.
 */
export const rememberSignIn = remember(() => signInNumber);

/** The same, but it holds through a sign-out, until the next customer has signed in. */
export const rememberCustomer = remember(() => customerNumber);

/** For what may arrive before a sign-in and wait for it: only a sign-out ends it. */
export const rememberSignOuts = remember(() => signInNumber - customerNumber);
