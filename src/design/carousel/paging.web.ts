import type { ViewStyle } from 'react-native';

/** Browsers snap to the pages themselves. With the focus on the list, the arrow keys turn them. */
export const pageBy = (_width: number) =>
  ({ style: { scrollSnapType: 'x mandatory' } as ViewStyle, tabIndex: 0 }) as const;

export const pageStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
