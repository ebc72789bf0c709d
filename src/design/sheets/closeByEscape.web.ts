import type { KeyboardEvent } from 'react';

/** Closes only what has the focus: screens beneath listen to Escape too. */
export const closeByEscape = (close: () => void) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    event.preventDefault();
    close();
  },
});
