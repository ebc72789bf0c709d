import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { PodImage } from 'content/media';
import { Pod, PodSections, PodText, SectionText } from 'content/pod';
import { Star } from 'design/icons';
import { Section } from 'design/press';
import { palette, themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles/Divider';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { HardwareButton } from '../pieces/HardwareButton';
import { asHeading, useSalesStyles } from '../pieces/salesStyles';

type Params = { heroHalf?: string; contentTitle?: string };

/** Shows the TV show from one half of the landing page's hero, with its reviews. */
export function TVProspectHeroContent({ route }: { route: { params?: Params } }) {
  const { heroHalf, contentTitle = '' } = route.params ?? {};
  const { column, markdown, flush } = useSalesStyles();
  const styles = useThemedStyles(createStyles);
  const trackedScreen = `${ScreenRegistry.TV_PROSPECT_HERO_CONTENT.analyticsKey} - ${contentTitle}`;

  return (
    // A link can open another show in place of this one. The key then reports the new screen.
    <CmsScreenWithHero
      key={trackedScreen}
      cmsKey={`zuviz3.tvProspectHeroContent_${heroHalf === 'right' ? 'right' : 'left'}`}
      trackedScreen={trackedScreen}
      pod={{ podKey: '.pod' }}
      hero={<PodImage mediaIndex={0} resizeMode="cover" aspectRatio={1.8} />}
      goBack
      hasPaddingBottom
    >
      <Pod podKey=".pod" style={column}>
        <PodText component="heading" type="body1Medium" {...asHeading} />
        <PodImage
          mediaIndex={1}
          resizeMode="contain"
          aspectRatio={2.625}
          isLeftAligned
          style={styles.logo}
        />
        <PodText
          component="body"
          type="markdown"
          additionalStyles={markdown}
          additionalContainerStyles={flush}
        />
        <Divider />
        <View style={styles.reviews}>
          <PodSections sectionStyle={styles.review}>
            <View style={styles.stars}>
              {[1, 2, 3, 4, 5].map((star) => (
                <Star key={star} size={24} color={palette.goldStar} testID="review-star" />
              ))}
            </View>
            <SectionText component="sub_heading" type="body2" center />
            <SectionText component="body" type="body2Medium" center />
          </PodSections>
        </View>
        <Section name={sections.heroContentPage}>
          <HardwareButton />
        </Section>
      </Pod>
    </CmsScreenWithHero>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  logo: { width: '42%' },
  reviews: {
    gap: spacing.l,
    padding: spacing.l,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey2,
  },
  review: { gap: spacing.xs },
  stars: { flexDirection: 'row', justifyContent: 'center' },
}));
