/** Arrow keys move only what has the focus, and a long text holds nothing else that could take it. */
export const scrollByKeys = { tabIndex: 0 } as const;
