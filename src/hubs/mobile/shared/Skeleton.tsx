import { View, type ViewProps } from 'react-native';

/** Renders placeholders that screen readers announce as one loading indicator. */
export const Skeleton = ({
  testID,
  ...placeholders
}: Pick<ViewProps, 'style' | 'children' | 'testID'>) => (
  <View accessible accessibilityLabel="loading" accessibilityRole="progressbar" testID={testID}>
    <View {...placeholders} aria-hidden />
  </View>
);
