/** Phones have fingers. */
export function letMouseSwipe() {}
