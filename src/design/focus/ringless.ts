/** For what takes the focus without being a control. A width of 0 alone leaves the browser's ring. */
export const ringless = { outlineStyle: 'solid', outlineWidth: 0 } as const;
