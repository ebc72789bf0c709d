import { type IconDrawing, type IconState, PlusInCircle, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = Omit<PressableWithAnalyticsProps, 'children' | 'style'> & {
  title: string;
  titleType?: TextVariant;
  icon?: IconDrawing;
  iconState?: IconState;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Renders a button with a dashed border that adds an item to a list. */
export function CreateCTA({
  title,
  titleType = 'mediumBodyBlue16',
  icon = PlusInCircle,
  iconState = 'activeTab',
  containerStyle,
  ...pressable
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics
      accessibilityRole="button"
      importantForAccessibility="yes"
      {...pressable}
      style={[styles.outline, containerStyle]}
    >
      <ThemedIcon Icon={icon} size={24} state={iconState} />
      <Text type={titleType} style={styles.title}>
        {title}
      </Text>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  outline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s,
    padding: spacing.m,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.buttonPrimaryBackground,
    borderRadius: 4,
  },
  title: { flexShrink: 1 },
}));
