import type { ViewStyle } from 'react-native';

type Insets = { top: number; bottom: number; left: number; right: number };

/** Returns the safe area insets as padding. Padding in the style takes precedence. */
export function getSafeAreaPadding(style: ViewStyle, insets: Insets) {
  const { padding } = style;
  return {
    paddingTop: style.paddingTop ?? padding ?? insets.top,
    paddingBottom: style.paddingBottom ?? padding ?? insets.bottom,
    paddingLeft: style.paddingLeft ?? padding ?? insets.left,
    paddingRight: style.paddingRight ?? padding ?? insets.right,
  };
}
