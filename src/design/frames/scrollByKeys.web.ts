/**
 * Makes a scroll view focusable. Arrow keys only scroll the element with the focus, and a long text
 * contains nothing else that can take it.
 */
export const scrollByKeys = { tabIndex: 0 } as const;
