import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { Button } from 'design/buttons';
import { CachedImage } from 'design/images';
import { Markdown } from 'design/markdown/Markdown';
import { toAria } from 'design/press';
import { Price } from 'design/price';
import { GradientText, Text, VisuallyHidden } from 'design/text';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { Platform, View } from 'react-native';
import { HERO_SLIDE_DEFAULT_ASPECT_RATIO, HeroSlideVideo, type SlideVideo } from './HeroSlideVideo';
import type { HeroSlideRecord } from './slideRecord';

export type HeroSlideProps = Omit<HeroSlideRecord, 'ctaLink' | 'title'> &
  SlideVideo & {
    heading: string;
    body: string;
    onPress?: () => void;
    /** Read out by screen readers: "Item 2 of 4." */
    positionText?: string;
  };

type Props = HeroSlideProps & { isCtaButtonAccessible?: boolean; testID: string };

export function HeroSlideBody({ isCtaButtonAccessible = false, ...slide }: Props) {
  const { heading, body, ctaText, onPress, analyticsElement, testID } = slide;
  const { disclaimer, ...price } = slide.priceDetails ?? {};
  const styles = useThemedStyles(createStyles);
  const { width } = useWindowSize();

  return (
    <View style={[styles.slide, { width }]} testID={testID}>
      <Media {...slide} />
      <View style={styles.texts}>
        <GradientText
          gradientStyle="orvoPrimaryGradient"
          testID="hero-title"
          text={heading}
          textAlign="center"
          textType="body1Medium"
        />
        <Markdown
          additionalContainerStyles={styles.bodyBox}
          additionalStyles={styles.body}
          importantForAccessibility="yes"
          testID="hero-body"
        >
          {body}
        </Markdown>
        {!!price.price && (
          <Price {...price} accessible alignment="center" inlinePrefix inlineSuffix />
        )}
        {!!disclaimer && (
          <Text type="legal" center>
            {disclaimer}
          </Text>
        )}
      </View>
      {!!ctaText && onPress && (
        <View
          {...toAria({ accessibilityElementsHidden: !isCtaButtonAccessible })}
          style={[styles.cta, !isCtaButtonAccessible && styles.partOfSlide]}
        >
          <Button
            {...(!isCtaButtonAccessible && { role: 'none', tabIndex: -1 })}
            analyticsElement={analyticsElement}
            onPress={onPress}
            testID={`${testID}-cta-button`}
            text={ctaText}
            type="secondary"
          />
        </View>
      )}
      {onPress && !isCtaButtonAccessible && (
        <VisuallyHidden>{[ctaText, slide.positionText].join(' ')}</VisuallyHidden>
      )}
    </View>
  );
}

/**
 * Renders the slide's video or image. Customers who prefer reduced motion see the video's poster.
 */
function Media({ videoUrl, posterImage, imageUrl, blurHash, testID, ...slide }: Props) {
  const { aspectRatio = HERO_SLIDE_DEFAULT_ASPECT_RATIO } = slide;
  const prefersReducedMotion = useIsMotionReduced();

  if (videoUrl && !prefersReducedMotion) {
    return <HeroSlideVideo {...{ videoUrl, aspectRatio }} testID={`${testID}-video-hero`} />;
  }
  if (!videoUrl && !imageUrl) return null;
  return (
    <CachedImage
      aspectRatio={videoUrl ? aspectRatio : HERO_SLIDE_DEFAULT_ASPECT_RATIO}
      blurHash={blurHash}
      source={{ uri: videoUrl ? posterImage?.source.uri : imageUrl }}
      testID={`${testID}-image`}
    />
  );
}

const createStyles = themed(({ spacing, textVariants }) => ({
  slide: { flexGrow: 1 },
  texts: { flexGrow: 1, gap: spacing.xs, paddingTop: spacing.m, paddingHorizontal: spacing.l },
  bodyBox: { margin: 0 },
  body: {
    fontSize: textVariants.body1Secondary.fontSize,
    lineHeight: 28,
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: 0,
    textAlign: 'center',
  },
  cta: { marginTop: spacing.s, marginHorizontal: spacing.m },
  // In browsers, a click would move the focus to the slide's button, which is hidden from screen
  // readers. Let the surrounding slide handle the click.
  partOfSlide: { pointerEvents: Platform.OS === 'web' ? 'none' : 'auto' },
}));
