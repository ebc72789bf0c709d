import { CachedImage, type ImageSource } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { labelOnPhones, Text } from 'design/text';
import { type TextVariant, themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

const LOGO_SIZE = 38;

export type OfferTileProps = PropsWithChildren<{
  title?: string;
  subtitle?: string;
  image?: ImageSource;
  imageCaption?: string;
  logo?: ImageSource;
  logoCaption?: string;
  onPress?: () => void;
  analyticsElement?: string;
  headerType?: TextVariant;
  subtitleType?: TextVariant;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** Fills the parent's height, so that adjacent tiles have the same height. */
  fullHeight?: boolean;
  /** Hides the image role from screen readers. */
  voiceOverOff?: boolean;
  testID?: string;
}>;

export function OfferTile({
  title,
  subtitle,
  image,
  imageCaption,
  logo,
  logoCaption,
  onPress,
  analyticsElement,
  headerType = 'heading2',
  subtitleType = 'mediumBodyBlue18',
  accessibilityLabel,
  accessibilityHint,
  fullHeight = false,
  voiceOverOff = true,
  testID = 'offer-tile',
  children,
}: OfferTileProps) {
  const styles = useThemedStyles(createStyles);
  const isStacked = useIsFontScaled();
  return (
    <View style={[styles.tile, fullHeight && styles.grow]}>
      <PressableWithAnalytics
        accessibilityRole="button"
        accessibilityLabel={labelOnPhones(accessibilityLabel)}
        accessibilityHint={accessibilityHint}
        analyticsElement={analyticsElement}
        onPress={onPress}
        style={[styles.surface, fullHeight && styles.grow]}
        testID={testID}
      >
        <CachedImage
          source={image}
          caption={labelOnPhones(imageCaption)}
          voiceOverOff={voiceOverOff}
          aspectRatio={16 / 9}
          fallbackStyles={styles.noPicture}
        />
        <View style={styles.card}>
          <View style={isStacked ? styles.stack : styles.row}>
            {logo !== undefined && (
              <CachedImage
                source={logo}
                caption={labelOnPhones(logoCaption)}
                voiceOverOff={voiceOverOff}
                applyBorderRadiusStyle
                style={styles.logo}
              />
            )}
            <Text type={headerType} style={!isStacked && styles.title}>
              {title?.trim()}
            </Text>
          </View>
          {isNotEmpty(subtitle) && <Text type={subtitleType}>{subtitle}</Text>}
          {children}
        </View>
      </PressableWithAnalytics>
    </View>
  );
}

const createStyles = themed(({ borders: { borderRadius }, shadows, spacing }) => ({
  tile: { borderRadius: borderRadius.regular, ...shadows.tile },
  grow: { flexGrow: 1 },
  surface: { overflow: 'hidden', borderRadius: borderRadius.regular },
  noPicture: { flex: 0, flexBasis: 'auto', height: 180 },
  card: { gap: spacing.m, padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  // Large text needs the full width, or long product names are cut off.
  stack: { gap: spacing.sm },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: borderRadius.regular,
    ...shadows.tile,
  },
  title: { flex: 1 },
}));
