import type { KeyboardEvent } from 'react';

const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * Turns the pages with the left and right arrow keys. The focus moves to the new page, so that the
 * up and down keys scroll it.
 */
export const turnByKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = steps[event.key];
    const pages = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-page]')];
    // Only handle keys if the page itself has the focus, because a video inside it uses the arrow
    // keys too.
    const current = pages.findIndex((page) => page.matches(':focus'));
    if (!step || current < 0 || event.altKey || event.metaKey) return;

    event.preventDefault();
    const next = pages[current + step];
    next?.focus({ preventScroll: true });
    next?.scrollIntoView({ block: 'nearest', inline: 'start', behavior: 'smooth' });
  },
};

/** The props of each page that make it focusable and let `turnByKeys` find it. */
export const focusablePage = { tabIndex: 0, dataSet: { page: '' } };
