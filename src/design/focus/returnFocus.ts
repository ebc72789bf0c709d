/**
 * Focuses the element that opened a screen. The element's own screen may still be inert, because
 * that only ends after the commit in which the other screen unmounts.
 */
export function returnFocus(opener: HTMLElement) {
  opener.closest('[inert]')?.removeAttribute('inert');
  opener.focus({ preventScroll: true });
}
