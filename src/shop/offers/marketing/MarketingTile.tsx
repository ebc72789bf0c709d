import { LinearGradient } from 'design/gradient';
import { CachedImage } from 'design/images';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { labelOnPhones, Text } from 'design/text';
import {
  type GradientName,
  gradients,
  leftToRight,
  type TextVariant,
  themed,
  useThemedStyles,
} from 'design/theme';
import { Blur } from 'platform/picture/Blur';
import { View } from 'react-native';

export type MarketingTileProps = Pick<
  PressableWithAnalyticsProps,
  'onPress' | 'analyticsElement' | 'accessibilityLabel' | 'accessibilityHint' | 'testID'
> & {
  title?: string;
  subtitle?: string;
  image?: { uri?: string };
  /** A blurred version of the image, shown behind the text. */
  blurhash?: string;
  gradient?: GradientName;
  headerType?: TextVariant;
  fullHeight?: boolean;
  voiceOverOff?: boolean;
};

export function MarketingTile({
  title,
  subtitle,
  image,
  blurhash,
  gradient = 'orvoPrimaryGradient',
  headerType = 'heading2',
  fullHeight = false,
  voiceOverOff = true,
  onPress,
  analyticsElement,
  accessibilityLabel,
  accessibilityHint,
  testID = 'marketing-tile',
}: MarketingTileProps) {
  const styles = useThemedStyles(createStyles);
  const filling = fullHeight && styles.filling;

  return (
    <View style={[styles.tile, filling]}>
      <View style={[styles.surface, filling]}>
        <PressableWithAnalytics
          {...{ onPress, analyticsElement, accessibilityHint, testID }}
          accessibilityLabel={labelOnPhones(accessibilityLabel)}
          accessibilityRole="button"
          style={[styles.pressable, filling]}
        >
          {!!blurhash && <Blur hash={blurhash} />}
          <CachedImage
            aspectRatio={16 / 9}
            fallbackStyles={styles.fallback}
            source={image}
            voiceOverOff={voiceOverOff}
          />
          <LinearGradient
            colors={gradients.greyGradientStripe}
            {...leftToRight}
            style={styles.divider}
            testID="divider-gradient"
          />
          <View style={[styles.texts, filling]}>
            <Text type={headerType} style={styles.text}>
              {title?.trim()}
            </Text>
            {!!subtitle && (
              <Text type="body2" style={styles.text}>
                {subtitle}
              </Text>
            )}
          </View>
        </PressableWithAnalytics>
        <LinearGradient
          colors={gradients[gradient]}
          {...leftToRight}
          style={styles.bar}
          testID="marketing-tile-gradient"
        />
      </View>
    </View>
  );
}

const createStyles = themed(({ borders, colors, shadows, spacing }) => ({
  tile: { ...shadows.tile, borderRadius: borders.borderRadius.regular },
  // A view of its own, because iPhones also clip the shadow of a view that clips its content.
  surface: { borderRadius: borders.borderRadius.regular, overflow: 'hidden' },
  filling: { flexGrow: 1 },
  // Renders the focus ring inside the tile, because the tile would clip a ring around its edge.
  pressable: { backgroundColor: colors.grey10, outlineOffset: -spacing.xxs },
  fallback: { minHeight: 150 },
  divider: { height: spacing.xxs },
  texts: {
    width: '100%',
    padding: spacing.m,
    gap: spacing.xs,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  text: { color: colors.white },
  bar: { height: spacing.xs },
}));
