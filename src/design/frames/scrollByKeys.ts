/** Phones scroll by touch. */
export const scrollByKeys = {};
