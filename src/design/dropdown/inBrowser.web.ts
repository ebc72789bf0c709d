import type { KeyboardEvent } from 'react';

type KeyPress = KeyboardEvent<HTMLElement>;

const moves: Partial<Record<string, (current: number, last: number) => number>> = {
  ArrowUp: (current) => current - 1,
  ArrowDown: (current) => current + 1,
  Home: () => 0,
  End: (_, last) => last,
};

/** Stops the event, because the pressable would otherwise act again when the key is released. */
function stopEvent(press: KeyPress) {
  press.preventDefault();
  press.stopPropagation();
}

/** ARIA roles and keyboard handling, as in a browser's own dropdown. */
export const inBrowser = {
  field: {
    'aria-haspopup': 'listbox',
    onKeyDownCapture(press: KeyPress) {
      if (!['Enter', ' ', 'ArrowUp', 'ArrowDown'].includes(press.key)) return;
      stopEvent(press);
      if (!press.repeat) press.currentTarget.click();
    },
  },
  /**
   * Used if the field has an accessibility label. If the field were a button, screen readers would
   * read only that label, but not the selected item.
   */
  namedField: { role: 'combobox' },
  list: {
    role: 'listbox',
    onKeyDownCapture(press: KeyPress) {
      const move = moves[press.key];
      if (!move && press.key !== 'Enter' && press.key !== ' ') return;
      stopEvent(press);

      const rows = [
        ...press.currentTarget.querySelectorAll<HTMLElement>('[role=option]:not([aria-disabled])'),
      ];
      const current = rows.findIndex((row) => row.matches(':focus'));
      if (move) rows[move(current, rows.length - 1)]?.focus();
      else if (!press.repeat) rows[current]?.click();
    },
  },
  item: { role: 'option' },
};
