import type { ReactNode } from 'react';

/**
 * Returns the label of a button that shows several texts. Returns undefined in browsers, where
 * voice control finds a button by its visible words.
 */
export const labelOnPhones = (label?: string) => label;

/**
 * Renders text that only screen readers read, inside such a button. Renders nothing on phones,
 * where the button's label already contains the text.
 */
export const VisuallyHidden = (_: { children?: string }): ReactNode => null;
