import type { ViewStyle } from 'react-native';

/** Browsers snap through CSS. Arrow keys turn the pages while the list has the focus. */
export const pageBy = (_width: number) =>
  ({ style: { scrollSnapType: 'x mandatory' } as ViewStyle, tabIndex: 0 }) as const;

export const pageStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
