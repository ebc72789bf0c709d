import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getSafeAreaPadding } from './getSafeAreaPadding';
import { useIsInSheet } from './SheetBoundary';

type Frame = { isFromDeeplink: boolean; style?: StyleProp<ViewStyle> };

export function useSafeAreaEdges({ isFromDeeplink, style }: Frame) {
  const isInSheet = useIsInSheet() && !isFromDeeplink;
  return getSafeAreaPadding(StyleSheet.flatten(style) ?? {}, useSafeAreaInsets(), isInSheet);
}
