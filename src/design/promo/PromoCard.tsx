import { Card, type CardProps } from 'design/cards';
import { CachedImage } from 'design/images';
import { labelOnPhones, Text } from 'design/text';
import {
  type GradientName,
  palette,
  type TextVariant,
  themed,
  useIsFontScaled,
  useThemedStyles,
} from 'design/theme';
import { View } from 'react-native';

export type PromoCardProps = Pick<
  CardProps,
  | 'onPress'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'analyticsElement'
  | 'analyticsPosition'
  | 'testID'
> & {
  title?: string;
  subtitle?: string;
  descriptiveText?: string;
  imageSrc?: string;
  headerType?: TextVariant;
  gradient?: GradientName;
  /** Lets the description fill the remaining height of the card. */
  fullHeight?: boolean;
  smallCard?: boolean;
};

/** Renders a promotion: a wide picture with text below it. */
export function PromoCard({
  title,
  subtitle,
  descriptiveText,
  imageSrc,
  headerType,
  gradient,
  fullHeight,
  smallCard,
  testID = 'promo-card',
  ...card
}: PromoCardProps) {
  return (
    <Card
      {...card}
      accessibilityLabel={labelOnPhones(card.accessibilityLabel)}
      gradientStyle={gradient}
      noPadding
      testID={testID}
    >
      <PromoCardImage imageSrc={imageSrc} testID={`${testID}-image`} />
      <PromoCardHeader
        {...{ title, subtitle, headerType, smallCard }}
        testID={`${testID}-header`}
      />
      <PromoCardBody {...{ descriptiveText, fullHeight }} testID={`${testID}-body`} />
    </Card>
  );
}

function PromoCardImage({ imageSrc, testID }: PromoCardProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <CachedImage
      aspectRatio={16 / 9}
      fallbackStyles={styles.fallback}
      resizeMode="cover"
      source={{ uri: imageSrc }}
      testID={testID}
    />
  );
}

function PromoCardHeader(header: PromoCardProps) {
  const { title, subtitle, headerType = 'display6', smallCard, testID } = header;
  const styles = useThemedStyles(createStyles);
  const minHeight = useIsFontScaled('regular') ? 100 : 48;
  return (
    <View style={smallCard ? [styles.smallHeader, { minHeight }] : styles.header}>
      <Text type={headerType} style={styles.text}>
        {title?.trim()}
      </Text>
      {!!subtitle && (
        <Text type="body2" numberOfLines={3} style={styles.text} testID={testID}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

function PromoCardBody({ descriptiveText, fullHeight, testID }: PromoCardProps) {
  const styles = useThemedStyles(createStyles);
  if (!descriptiveText) return null;
  return (
    <View style={[styles.body, fullHeight && styles.filling]}>
      <Text type="body3" testID={testID}>
        {descriptiveText}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  fallback: { minHeight: 180 },
  header: { padding: spacing.m, gap: spacing.s, backgroundColor: colors.cardPrimaryBackground },
  smallHeader: {
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  text: { color: palette.textPrimary },
  body: { width: '100%', paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  filling: { flexGrow: 1 },
}));
