/** Empty on phones, where groups are controlled by touch. */
export const moveByArrows = {};

export const tabStop = (_isStop: boolean) => ({});
