/** A chosen place in a list that has lost it gives way to the first. */
export const orFirst = (index: number, list: readonly unknown[]) => (index in list ? index : 0);
