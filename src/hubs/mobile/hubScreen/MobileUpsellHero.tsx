import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { Pod, PodText, usePodContext } from 'content/pod';
import { responsiveHeight, themed, useThemedStyles } from 'design/theme';
import { useEffect } from 'react';

/** The callback receives the title that editors gave the hero, which is also its analytics name. */
type Props = { heroContentHandler(title: string): void };

export function MobileUpsellHero(props: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Pod podKey=".hero-upsell" style={styles.hero} testID="mobile-upsell-hero">
      <HeroContent {...props} />
    </Pod>
  );
}

function HeroContent({ heroContentHandler }: Props) {
  const styles = useThemedStyles(createStyles);
  const title = usePodContext().pod?.title ?? '';
  useEffect(() => heroContentHandler(title), [heroContentHandler, title]);

  return (
    <>
      <PodImage
        mediaIndex={0}
        resizeMode="contain"
        style={styles.image}
        testID="hero-upsell-image"
      />
      <PodText
        component="heading"
        type="gradient"
        gradientProps={{ gradientStyle: 'mobilePrimaryGradient', textType: 'heading1' }}
        textAlign="center"
        bold
        testID="hero-upsell-heading"
      />
      <PodText
        component="sub_heading"
        type="body2"
        center
        style={styles.subHeading}
        testID="hero-upsell-subheading"
      />
      <PodButton ctaKey=".cta" analyticsElement={title} testID="hero-upsell-button" />
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  // Together with the button's own margin, this aligns the button with the tiles below.
  hero: { marginTop: spacing.xl, marginBottom: spacing.m, marginHorizontal: spacing.m },
  image: { height: responsiveHeight(85), marginBottom: spacing.m },
  subHeading: { marginTop: spacing.s, marginBottom: spacing.l },
}));
