import { themed, useThemedStyles } from 'design/theme';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  color?: ColorValue;
  requires_full_width?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Divider({ color, requires_full_width = false, viewStyle, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View
      style={[
        styles.line,
        color && { borderColor: color },
        viewStyle,
        requires_full_width && styles.fullWidth,
      ]}
      testID={testID}
    />
  );
}

const createStyles = themed(({ colors }) => ({
  line: { borderTopWidth: 1, borderColor: colors.listDivider },
  fullWidth: { width: '100%' },
}));
