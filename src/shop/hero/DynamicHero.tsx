import { Button } from 'design/buttons';
import { TextLink } from 'design/buttons/TextLink';
import { LinearGradient } from 'design/gradient';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { gradients, themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';
import type { FormattedMedia } from './formattedMedia';
import type { HeroContents } from './heroContents';

const LINK_ID = 'dynamic-hero-link';

type Props = Partial<HeroContents> & { ctaAnalyticsElement?: string; fullWidth?: boolean };

/**
 * Renders an image with optional text and buttons on a coloured background, at the top of a product
 * page or of the TV tab.
 */
export function DynamicHero({ media, posterImage, ...band }: Props) {
  const { heading, disclaimer, ctaText, logo, fullWidth } = band;
  if (![heading, disclaimer, ctaText, logo, media, posterImage].some(isNotEmpty)) return null;
  return (
    <DynamicHeroWrapper {...band}>
      <StaticImage media={media} fullWidth={fullWidth} />
    </DynamicHeroWrapper>
  );
}

/** Renders the hero with `children` in place of the image. */
export function DynamicHeroWrapper({
  heading,
  gradient = gradients.lumiraPrimaryGradient,
  disclaimer,
  ctaText,
  ctaUrl,
  ctaAnalyticsElement,
  linkText,
  linkUrl,
  logo,
  fullWidth = false,
  children,
}: PropsWithChildren<Omit<Props, 'media' | 'posterImage'>>) {
  const styles = useThemedStyles(createStyles);
  const followLink = useDeepLinkHandler();
  const openUrl = useKOVAURLHandler();
  const openLink = () =>
    openUrl({ type: ValidAppActions.OPEN_IN_APP, id: LINK_ID, testID: LINK_ID, url: linkUrl });

  return (
    <LinearGradient
      colors={gradient}
      style={[styles.band, !fullWidth && styles.padded]}
      testID="dynamic-hero-background-gradient"
    >
      {logo?.contentType === 'image/svg+xml' && (
        <CachedImage
          source={logo.source}
          caption={logo.altText}
          resizeMode="contain"
          style={[styles.logo, { width: logo.width, height: logo.height }]}
          testID="dynamic-hero-logo"
        />
      )}
      {isNotEmpty(heading) && (
        <Text
          type="display1"
          center
          accessibilityRole="header"
          aria-level={2}
          style={styles.heading}
          testID="dynamic-hero-heading"
        >
          {heading}
        </Text>
      )}
      {children}
      {isNotEmpty(ctaText) && isNotEmpty(ctaUrl) && (
        <View style={styles.inset}>
          <Button
            text={ctaText}
            analyticsElement={ctaAnalyticsElement}
            onPress={() => followLink(ctaUrl)}
            testID="dynamic-hero-cta"
          />
        </View>
      )}
      {isNotEmpty(disclaimer) && (
        <Text type="body1Secondary" center style={styles.white} testID="dynamic-hero-disclaimer">
          {disclaimer}
        </Text>
      )}
      {isNotEmpty(linkText) && isNotEmpty(linkUrl) && (
        <View testID={LINK_ID}>
          <TextLink
            text={linkText}
            appearance="light"
            textType="mediumBodyBlue18"
            onPress={openLink}
          />
        </View>
      )}
    </LinearGradient>
  );
}

function StaticImage({ media, fullWidth }: { media?: FormattedMedia; fullWidth?: boolean }) {
  const styles = useThemedStyles(createStyles);
  if (!media) return null;
  return (
    <CachedImage
      source={media.source}
      blurHash={media.blurHash}
      caption={media.altText}
      aspectRatio={16 / 9}
      style={fullWidth ? styles.full : [styles.inset, styles.rounded]}
      testID="dynamic-hero-static-image"
    />
  );
}

const createStyles = themed(({ colors, spacing, textVariants }) => ({
  band: { alignItems: 'center', gap: spacing.m },
  padded: { padding: spacing.m },
  logo: { maxWidth: '100%', marginTop: spacing.m },
  heading: {
    color: colors.white,
    fontSize: textVariants.display5.fontSize,
    lineHeight: textVariants.display2.lineHeight,
  },
  white: { color: colors.white },
  full: { width: '100%' },
  inset: { width: '95%' },
  rounded: { borderRadius: 10, overflow: 'hidden' },
}));
