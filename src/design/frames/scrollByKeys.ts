/** Empty on phones, which scroll by touch. */
export const scrollByKeys = {};
