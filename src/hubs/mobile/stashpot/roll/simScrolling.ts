import { isScreenReaderOn } from 'design/focus/isScreenReaderOn';
import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Lets the list rest with a SIM in the middle, and tells whether the customer is moving it. */
export const simScrolling = (
  itemWidth: number,
  setByHand: (isByHand: boolean) => void,
): ScrollViewProps => ({
  snapToInterval: itemWidth,
  decelerationRate: 'fast',
  // With a screen reader, scrolling is a way of looking round.
  onScrollBeginDrag: async () => setByHand(!(await isScreenReaderOn())),
});

export const snapsToMiddle: ViewStyle = {};
