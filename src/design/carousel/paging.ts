import type { ViewStyle } from 'react-native';

/** Makes a list snap to its pages, and limits a fling to one page. */
export const pageBy = (width: number) =>
  ({
    snapToInterval: width,
    snapToAlignment: 'start',
    decelerationRate: 0.5,
    disableIntervalMomentum: true,
  }) as const;

export const pageStyle: ViewStyle = {};
