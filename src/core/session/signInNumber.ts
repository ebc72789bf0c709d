let signInNumber = 0;

/** Called when a sign-in is stored and when a sign-out begins. */
export function raiseSignInNumber() {
  signInNumber += 1;
}

/**
 * Work that outlasts its customer's session must write nothing. Call this when it begins;
 * the function that it returns tells at the end whether the same sign-in still holds.
 */
export function rememberSignIn(): () => boolean {
  const remembered = signInNumber;
  return () => remembered === signInNumber;
}
