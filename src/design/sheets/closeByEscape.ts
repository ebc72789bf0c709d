/** Phones have a back button or gesture of their own. */
export const closeByEscape = (_close: () => void) => ({});
