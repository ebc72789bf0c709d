import type { KeyboardEvent } from 'react';

type KeyPress = KeyboardEvent<HTMLElement>;

const moves: Partial<Record<string, (current: number, last: number) => number>> = {
  ArrowUp: (current) => current - 1,
  ArrowDown: (current) => current + 1,
  Home: () => 0,
  End: (_, last) => last,
};

/** Keeps the key from the pressable, which would act again when it comes up. */
function take(press: KeyPress) {
  press.preventDefault();
  press.stopPropagation();
}

/** The roles and keys of a browser's own dropdown. */
export const inBrowser = {
  field: {
    'aria-haspopup': 'listbox',
    onKeyDownCapture(press: KeyPress) {
      if (!['Enter', ' ', 'ArrowUp', 'ArrowDown'].includes(press.key)) return;
      take(press);
      if (!press.repeat) press.currentTarget.click();
    },
  },
  /** A button that is given a name would keep what is chosen from screen readers. */
  namedField: { role: 'combobox' },
  list: {
    role: 'listbox',
    onKeyDownCapture(press: KeyPress) {
      const move = moves[press.key];
      if (!move && press.key !== 'Enter' && press.key !== ' ') return;
      take(press);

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
