import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getSafeAreaPadding } from './getSafeAreaPadding';

/**
 * Returns the safe area as padding. Use this instead of `SafeAreaView` inside React Native's
 * `Modal`, where `SafeAreaView` has no insets on iPhones.
 */
export const useSafeAreaEdges = (style?: StyleProp<ViewStyle>) =>
  getSafeAreaPadding(StyleSheet.flatten(style) ?? {}, useSafeAreaInsets());
