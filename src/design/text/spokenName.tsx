import type { ReactNode } from 'react';

/**
 * The label of a button that shows several texts. Browsers get none: voice control there finds a
 * button by the words that it shows, so those are its name.
 */
export const labelOnPhones = (label?: string) => label;

/** Inside such a button: what its label says besides the words that it shows. */
export const AlsoSpoken = (_: { children?: string }): ReactNode => null;
