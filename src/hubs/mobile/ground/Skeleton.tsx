import { View, type ViewProps } from 'react-native';

/** Placeholders that screen readers hear as one. */
export const Skeleton = ({
  testID,
  ...placeholders
}: Pick<ViewProps, 'style' | 'children' | 'testID'>) => (
  <View accessible accessibilityLabel="loading" accessibilityRole="progressbar" testID={testID}>
    <View {...placeholders} aria-hidden />
  </View>
);
