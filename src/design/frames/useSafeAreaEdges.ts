import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getSafeAreaPadding } from './getSafeAreaPadding';

export const useSafeAreaEdges = (style?: StyleProp<ViewStyle>) =>
  getSafeAreaPadding(StyleSheet.flatten(style) ?? {}, useSafeAreaInsets());
