import type { ViewStyle } from 'react-native';

type Insets = { top: number; bottom: number; left: number; right: number };

/** The device's insets, except where a style says otherwise. */
export function getSafeAreaPadding(style: ViewStyle, insets: Insets, isFromDeeplink: boolean) {
  const { padding } = style;
  return {
    // A modal that another screen opens begins below the top inset.
    paddingTop: style.paddingTop ?? padding ?? (isFromDeeplink ? insets.top : 0),
    paddingBottom: style.paddingBottom ?? padding ?? insets.bottom,
    paddingLeft: style.paddingLeft ?? padding ?? insets.left,
    paddingRight: style.paddingRight ?? padding ?? insets.right,
  };
}
