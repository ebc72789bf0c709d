/**
 * Makes a scroll view focusable. Arrow keys only scroll the focused element, and a page of plain
 * text contains no other element that can take the focus.
 */
export const scrollByKeys = { tabIndex: 0 } as const;
