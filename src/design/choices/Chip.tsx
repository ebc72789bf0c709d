import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { palette, themed, useThemedStyles } from 'design/theme';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = Omit<PressableWithAnalyticsProps, 'onPress' | 'style' | 'children'> & {
  label: string;
  isSelected?: boolean;
  onPress?: (label: string) => void;
  chipStyle?: StyleProp<ViewStyle>;
};

export function Chip({
  label,
  isSelected = false,
  onPress,
  analyticsElement = `chip-${toAnalyticsElement(label)}`,
  chipStyle,
  ...pressable
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics
      {...pressable}
      accessibilityState={{ checked: isSelected }}
      analyticsElement={analyticsElement}
      onPress={onPress && (() => onPress(label))}
      style={[styles.chip, isSelected && styles.selected, chipStyle]}
    >
      <Text
        type="body2Medium"
        style={isSelected && { color: palette.blue }}
        center
        testID="chip-text"
      >
        {label}
      </Text>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  chip: {
    borderWidth: borders.borderRadius.chip,
    borderColor: colors.grey10,
    borderRadius: 16,
    backgroundColor: colors.grey2,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
  },
  selected: { borderColor: palette.blue, backgroundColor: colors.grey5 },
}));
