import type { KeyboardEvent } from 'react';

const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/** Left and right turn the page. The focus goes along, so that up and down scroll the new one. */
export const turnByKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    const pages = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-page]')];
    // A video inside a page needs the arrows itself.
    const current = pages.findIndex((page) => page.matches(':focus'));
    if (!step || current < 0 || event.altKey || event.metaKey) return;

    event.preventDefault();
    const next = pages[current + step];
    next?.focus({ preventScroll: true });
    next?.scrollIntoView({ block: 'nearest', inline: 'start', behavior: 'smooth' });
  },
};

/** For each page. */
export const focusablePage = { tabIndex: 0, dataSet: { page: '' } };
