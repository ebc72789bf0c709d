import { type IconDrawing, type IconState, ThemedIcon } from 'design/icons';
import { labelOnPhones, Text } from 'design/text';
import { type ColorName, type Theme, themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

const variants = {
  neutral: { label: 'grey70', background: 'grey5', icon: 'default' },
  positive: { label: 'positive', background: 'greenBackground', icon: 'positive' },
  promotional: { label: 'attentionDark', background: 'orangeBackground', icon: 'attentionDark' },
  urgent: { label: 'negativeDark', background: 'urgentRed', icon: 'error' },
} as const satisfies Record<string, { label: ColorName; background: ColorName; icon: IconState }>;

export type TagVariant = keyof typeof variants;

export type TagProps = {
  label: string;
  variant?: TagVariant;
  icon?: { Icon: IconDrawing; size: number; testID?: string };
  transparentBackground?: boolean;
  testID?: string;
};

const getContainerStyle = ({ colors }: Theme, variant: TagVariant, isTransparent: boolean) => ({
  backgroundColor: isTransparent ? 'transparent' : colors[variants[variant].background],
});

const getLabelStyle = ({ colors }: Theme, variant: TagVariant) => ({
  color: colors[variants[variant].label],
});

/** Renders a short status label. */
export function Tag({
  label,
  variant = 'neutral',
  icon,
  transparentBackground = false,
  testID = 'tag-component',
}: TagProps) {
  const theme = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <View
      accessibilityLabel={labelOnPhones(label)}
      style={[styles.tag, getContainerStyle(theme, variant, transparentBackground)]}
      testID={testID}
    >
      {icon && <ThemedIcon {...icon} state={variants[variant].icon} />}
      <Text
        type="legal"
        bold
        numberOfLines={2}
        style={[styles.label, getLabelStyle(theme, variant)]}
      >
        {label}
      </Text>
    </View>
  );
}

const createStyles = themed(({ borders, spacing }) => ({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderRadius: borders.borderRadius.regular,
  },
  label: { flexShrink: 1 },
}));
