/** Empty on phones, whose screen readers follow the position of the rows on the screen. */
export const rowsInOrder = {};
