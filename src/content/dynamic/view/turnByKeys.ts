/** Phones turn their pages by touch. */
export const turnByKeys = {};

export const focusablePage = {};
