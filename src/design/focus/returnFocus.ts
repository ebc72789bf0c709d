/**
 * Focuses the element that opened a screen. The element's own screen may still be inert, because
 * that only ends after the commit in which the other screen unmounts. A covered form stays inert. It
 * is also hidden, unlike a screen.
 */
export function returnFocus(opener: HTMLElement) {
  opener.closest('[inert]:not([aria-hidden])')?.removeAttribute('inert');
  opener.focus({ preventScroll: true });
}
