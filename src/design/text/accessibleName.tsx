import type { ReactNode } from 'react';

/**
 * Returns the accessibility label of a button that contains several pieces of text. In browsers,
 * returns undefined, because voice control finds a button by its visible words.
 */
export const labelOnPhones = (label?: string) => label;

/**
 * In browsers, renders text that only screen readers read, inside a button without a label. Renders
 * nothing on phones, where the label from `labelOnPhones` already contains the text.
 */
export const VisuallyHidden = (_: { children?: string }): ReactNode => null;
