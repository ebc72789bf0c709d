/** Properties for a FlashList. Phones need none: their screen readers go by where a row stands. */
export const rowsInOrder = {};
