/**
 * One function for each screen that handles the browser's Back itself, for example to return to the
 * previous page of a web site. True while that screen is open.
 */
export const ownBacks = new Set<() => boolean>();
