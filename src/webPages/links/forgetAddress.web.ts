/** Clears the path in the address bar, which a reload would open again. */
export function forgetAddress() {
  // Keep the state, with which the navigation library recognises its history entries.
  history.replaceState(history.state, '', '/');
}
