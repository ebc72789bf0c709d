/** How long a hidden button has to be pressed, in milliseconds. */
export const HIDDEN_LONG_PRESS_DURATION = 2000;
