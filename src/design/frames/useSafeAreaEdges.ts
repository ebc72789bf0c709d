import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getSafeAreaPadding } from './getSafeAreaPadding';

type Frame = { isFromDeeplink: boolean; style?: StyleProp<ViewStyle> };

export const useSafeAreaEdges = ({ isFromDeeplink, style }: Frame) =>
  getSafeAreaPadding(StyleSheet.flatten(style) ?? {}, useSafeAreaInsets(), isFromDeeplink);
