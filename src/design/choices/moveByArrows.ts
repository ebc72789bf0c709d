/** Phones read their groups by touch. */
export const moveByArrows = {};

export const stopForTab = (_isStop: boolean) => ({});
