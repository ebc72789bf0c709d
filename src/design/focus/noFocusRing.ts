/**
 * Hides the focus ring of an element that can take the focus but is not a control. Browsers still
 * show the ring if only the width is set to 0.
 */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
