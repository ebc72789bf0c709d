import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

type Props = {
  icon?: ReactNode;
  textContent: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CardTopBar({ icon, textContent, containerStyle, textStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.bar, containerStyle]} testID="action-tile-top-bar">
      {icon}
      <Text type="body1" style={[styles.text, textStyle]}>
        {textContent}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
  },
  text: { flexShrink: 1 },
}));
