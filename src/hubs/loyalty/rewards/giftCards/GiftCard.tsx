import { Card, type CardProps } from 'design/cards';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

type Props = Pick<
  CardProps,
  'onPress' | 'analyticsElement' | 'analyticsPosition' | 'accessibilityHint'
> & { imageSrc: string; introText: string; heading: string; maxWidth: number };

/** Renders a reward that looks like a gift card from a shop. */
export function GiftCard({ imageSrc, introText, heading, maxWidth, ...card }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Card {...card} noPadding style={{ maxWidth }} testID="gift-card">
      <GiftCardPunchHole />
      <DashedLine />
      <CachedImage
        aspectRatio={4 / 3}
        fallbackStyles={styles.fallback}
        resizeMode="cover"
        source={{ uri: imageSrc }}
        testID="gift-card-image"
      />
      <View style={styles.texts}>
        <Text type="body2" testID="gift-card-intro-text">
          {introText}
        </Text>
        <Text type="heading3" testID="gift-card-heading">
          {heading}
        </Text>
      </View>
    </Card>
  );
}

function GiftCardPunchHole() {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.strip}>
      <View style={styles.slot}>
        <View style={styles.notch} />
      </View>
    </View>
  );
}

type Dashes = { color?: string; width?: number | string; height?: number; dashArray?: string };

function DashedLine({ color, width = '100%', height = 2, dashArray = '5 4' }: Dashes) {
  const { colors } = useTheme();
  return (
    <Svg width={width} height={height}>
      <Line
        x2="100%"
        y1={height / 2}
        y2={height / 2}
        stroke={color ?? colors.grey20}
        strokeWidth={height}
        strokeDasharray={dashArray}
      />
    </Svg>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  strip: { height: 20, alignItems: 'center', justifyContent: 'center' },
  slot: {
    width: 32,
    height: 8,
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: colors.grey20,
  },
  notch: { top: -4, width: 8, height: 8, borderRadius: 4, backgroundColor: colors.grey20 },
  fallback: { minHeight: 180 },
  texts: { padding: spacing.sm, gap: spacing.xs },
}));
