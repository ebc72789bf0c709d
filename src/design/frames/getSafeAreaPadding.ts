import type { ViewStyle } from 'react-native';

type Insets = { top: number; bottom: number; left: number; right: number };

/** The device's insets, except where a style says otherwise. */
export function getSafeAreaPadding(style: ViewStyle, insets: Insets, isInSheet: boolean) {
  const { padding } = style;
  return {
    // An iPhone's sheet begins below the status bar.
    paddingTop: style.paddingTop ?? padding ?? (isInSheet ? 0 : insets.top),
    paddingBottom: style.paddingBottom ?? padding ?? insets.bottom,
    paddingLeft: style.paddingLeft ?? padding ?? insets.left,
    paddingRight: style.paddingRight ?? padding ?? insets.right,
  };
}
