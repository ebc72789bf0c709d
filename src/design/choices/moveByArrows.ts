/** Empty on phones, where groups are controlled by touch. */
export const moveByArrows = {};

export const stopForTab = (_isStop: boolean) => ({});
