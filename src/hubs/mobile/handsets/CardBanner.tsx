import { CachedImage } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';

type Props = {
  text: string;
  iconUrl?: string;
  analyticsElement: string;
  onPress(): void;
  testID: string;
};

/** The bottom of a card, with a press action of its own. */
export function CardBanner({ text, iconUrl, testID, ...pressable }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics
      {...pressable}
      accessibilityLabel={text}
      opacity
      style={styles.banner}
      testID={`${testID}-banner`}
    >
      <Text type="heading3" style={styles.text} testID={`${testID}-banner-text`}>
        {text}
      </Text>
      {!!iconUrl && (
        <CachedImage
          source={{ uri: iconUrl }}
          resizeMode="contain"
          style={styles.icon}
          testID={`${testID}-banner-icon`}
        />
      )}
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
    minHeight: spacing['3xl'],
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.s,
    borderBottomLeftRadius: borders.borderRadius.regular,
    borderBottomRightRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  text: { flexShrink: 1 },
  icon: { width: spacing.l, height: spacing.l },
}));
