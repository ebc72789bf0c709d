/** A no-op on phones, which scroll by touch. */
export function enableMouseDrag() {}
