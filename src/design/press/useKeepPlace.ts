import type { ScrollViewProps } from 'react-native';

/** The page scrolls up to a new notice from this far away. In points, or in pixels on Android. */
const CLOSE_TO_TOP = 200;

/**
 * Returns props for a scroll view whose visible content stays in place when something appears above
 * it. Ignores the first child, which may be a greeting, so that this also works at the top.
 *
 * With a notice in the first child, the top of the page stays in place instead. Otherwise, the
 * notice would appear out of sight, and leave a gap when it is removed.
 */
export const useKeepPlace = (hasNotice: boolean): Partial<ScrollViewProps> => ({
  maintainVisibleContentPosition: hasNotice
    ? { minIndexForVisible: 0, autoscrollToTopThreshold: CLOSE_TO_TOP }
    : { minIndexForVisible: 1 },
});
