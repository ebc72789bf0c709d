import type { ViewStyle } from 'react-native';

/** Lets a list rest only at the start of a page, and one fling turn one page. */
export const pageBy = (width: number) =>
  ({
    snapToInterval: width,
    snapToAlignment: 'start',
    decelerationRate: 0.5,
    disableIntervalMomentum: true,
  }) as const;

export const pageStyle: ViewStyle = {};
