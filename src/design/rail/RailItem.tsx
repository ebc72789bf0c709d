import { CachedImage, type ContentAsset } from 'design/images';
import { labelOnPhones, Text, VisuallyHidden } from 'design/text';
import { type GradientColors, themed, useThemedStyles } from 'design/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type RailCarouselItem = {
  heading?: string;
  description?: string;
  image?: ContentAsset & { blurHash?: string };
  logo?: ContentAsset;
  /** Replaces the heading and description for screen readers. */
  accessibilityLabel?: string;
};

export type RailLook = {
  /** True for upright pictures, false for wide ones. */
  isPortraitLayout?: boolean;
  /** Background of the carousel. The text on it is white. */
  backgroundGradient?: GradientColors;
  detailsContainerStyle?: StyleProp<ViewStyle>;
};

type Props = RailCarouselItem & RailLook & { position?: string; testID?: string };

export function RailItem({
  image,
  logo,
  heading,
  description,
  accessibilityLabel,
  position,
  isPortraitLayout = true,
  backgroundGradient,
  detailsContainerStyle,
  testID = 'rail-item',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const aspectRatio = isPortraitLayout ? 2 / 3 : 4 / 3;
  const color = backgroundGradient ? styles.onGradient : styles.onWhite;

  return (
    <View
      accessible
      accessibilityLabel={labelOnPhones(accessibilityLabel)}
      style={styles.tile}
      testID={testID}
    >
      <View style={[styles.picture, { aspectRatio }]} testID={`${testID}-image-container`}>
        <CachedImage
          source={image?.source}
          blurHash={image?.blurHash}
          caption={image?.altText}
          aspectRatio={aspectRatio}
          style={styles.fill}
          testID={`${testID}-image`}
        />
        {!!logo?.source && (
          <CachedImage
            source={logo.source}
            aspectRatio={7 / 3}
            resizeMode="contain"
            voiceOverOff
            style={styles.logo}
            testID={`${testID}-logo`}
          />
        )}
      </View>
      {!!(heading || description) && (
        <View style={[styles.details, detailsContainerStyle]} testID={`${testID}-details`}>
          {backgroundGradient && (
            <View
              style={[StyleSheet.absoluteFill, styles.veil]}
              testID={`${testID}-details-background`}
            />
          )}
          {!!heading && (
            <Text type="display6" style={[styles.heading, color]} testID={`${testID}-heading`}>
              {heading}
            </Text>
          )}
          {!!description && (
            <Text type="body2" style={[styles.description, color]} testID={`${testID}-description`}>
              {description}
            </Text>
          )}
        </View>
      )}
      <VisuallyHidden>{position}</VisuallyHidden>
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  tile: {
    flexGrow: 1,
    width: '100%',
    overflow: 'hidden',
    borderRadius: borders.borderRadius.regular,
  },
  picture: { backgroundColor: colors.grey5 },
  fill: { flex: 1 },
  logo: { position: 'absolute', bottom: spacing.s, left: spacing.m, width: 120, maxWidth: '40%' },
  details: { flexGrow: 1, paddingHorizontal: spacing.m, paddingVertical: spacing.sm },
  veil: { backgroundColor: colors.white, opacity: 0.1 },
  heading: { marginBottom: spacing.xs },
  description: { lineHeight: 24 },
  onGradient: { color: colors.white },
  onWhite: { color: colors.grey80 },
}));
