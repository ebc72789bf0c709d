/** Returns the index, or 0 if the list has no item at that index. */
export const orFirst = (index: number, list: readonly unknown[]) => (index in list ? index : 0);
