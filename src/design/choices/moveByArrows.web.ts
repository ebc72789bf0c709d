import type { KeyboardEvent } from 'react';

const steps: Partial<Record<string, number>> = {
  ArrowUp: -1,
  ArrowLeft: -1,
  ArrowDown: 1,
  ArrowRight: 1,
};

/** Lets the arrow keys select the previous or next option of a group. Wraps around. */
export const moveByArrows = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const options = [
      ...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio], [role=tab]'),
    ];
    const current = options.findIndex((option) => option.matches(':focus'));
    const step = steps[event.key];
    if (!step || current < 0) return;

    event.preventDefault();
    const next = options.at((current + step) % options.length);
    next?.focus();
    next?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    next?.click();
  },
};

/** Makes one option the group's only tab stop, so that the next Tab press leaves the group. */
export const tabStop = (isStop: boolean) => ({ tabIndex: isStop ? 0 : -1 });
