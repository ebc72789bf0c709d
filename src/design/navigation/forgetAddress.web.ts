/**
 * Clears the path in the address bar, which a reload would open again, and the state with which the
 * navigation library would recognise the last customer's screens.
 */
export function forgetAddress() {
  history.replaceState(null, '', '/');
}
