import { components } from 'config/copy/components';
import { ChevronLeft, ChevronRight, type IconDrawing, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { type TextVariant, themed, useTheme, useThemedStyles } from 'design/theme';

type Props = Pick<
  PressableWithAnalyticsProps,
  'onPress' | 'analyticsElement' | 'analyticsPosition'
> & {
  text?: string;
  /** Use "light" on dark backgrounds. */
  appearance?: 'default' | 'light';
  iconPosition?: 'left' | 'right' | 'none';
  /** Replaces the chevron. */
  icon?: IconDrawing;
  textType?: TextVariant;
};

export function TextLink({
  text = components.textLink.text,
  appearance = 'default',
  iconPosition = 'right',
  icon,
  textType = 'mediumBodyBlue16',
  ...press
}: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const isLight = appearance !== 'default';
  const color = isLight ? colors.white : colors.buttonPrimaryBackground;

  const draw = (Chevron: IconDrawing, testID: string) =>
    icon ? (
      <ThemedIcon Icon={icon} size={16} state={isLight ? 'white' : 'blue'} />
    ) : (
      <Chevron size={16} color={color} testID={testID} />
    );

  return (
    <PressableWithAnalytics
      {...press}
      accessible
      accessibilityLabel={text}
      accessibilityRole="link"
      opacity
      style={styles.row}
      testID="manage-link"
    >
      {iconPosition === 'left' && draw(ChevronLeft, 'ChevronLeft')}
      <Text type={textType} style={[styles.text, { color }]}>
        {text}
      </Text>
      {iconPosition === 'right' && draw(ChevronRight, 'ChevronRight')}
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: spacing['3xl'] },
  text: { flexShrink: 1, lineHeight: spacing.m },
}));
