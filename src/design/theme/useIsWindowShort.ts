import { useWindowSize } from './windowSize';

/**
 * True for an app that shares the screen with another, for a phone that lies on its side, and at a
 * high zoom in browsers. What usually stays in place then has to scroll, because it would leave no
 * room for the rest.
 */
export const useIsWindowShort = () => useWindowSize().height < 480;
