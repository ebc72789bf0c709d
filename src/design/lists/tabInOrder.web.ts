import type { KeyboardEvent } from 'react';

const stopsIn = (rows: string) => [
  ...document.querySelectorAll<HTMLElement>(`${rows} [tabindex="0"]`),
];

/** Tab follows the order of the document, in which recycled rows are shuffled. For rows of one stop. */
export const tabInOrder = (listId: string, index: number) => ({
  id: `${listId}-${index}`,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== 'Tab') return;
    const [neighbour] = stopsIn(`[id="${listId}-${index + (event.shiftKey ? -1 : 1)}"]`);
    if (neighbour) {
      event.preventDefault();
      return neighbour.focus();
    }
    // The browser goes on from there, and so out of the list.
    stopsIn(`[id^="${listId}-"]`)
      .at(event.shiftKey ? 0 : -1)
      ?.focus({ preventScroll: true });
  },
});
