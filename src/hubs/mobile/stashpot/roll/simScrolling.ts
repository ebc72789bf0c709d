import { isScreenReaderOn } from 'design/focus/isScreenReaderOn';
import type { ScrollViewProps, ViewStyle } from 'react-native';

/**
 * Makes the list stop with a SIM in the middle, and reports whether the customer is scrolling it.
 */
export const simScrolling = (
  itemWidth: number,
  setUserScrolling: (isUserScrolling: boolean) => void,
): ScrollViewProps => ({
  snapToInterval: itemWidth,
  decelerationRate: 'fast',
  // With a screen reader, customers scroll to explore the list, not to select a SIM.
  onScrollBeginDrag: async () => setUserScrolling(!(await isScreenReaderOn())),
});

export const snapsToMiddle: ViewStyle = {};
