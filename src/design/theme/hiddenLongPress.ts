/** How long a finger rests on a hidden target before it answers, in milliseconds. */
export const HIDDEN_LONG_PRESS_DURATION = 2000;
