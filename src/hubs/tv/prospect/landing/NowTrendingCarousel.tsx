import { useNavigation } from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { CmsPageVariant } from 'content/page';
import { usePodContext } from 'content/pod';
import { BasicCarousel, CarouselHeader, useCarouselTileWidth } from 'design/lists';
import { StylableSection } from 'design/press';
import { PromoCard } from 'design/promo';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { View } from 'react-native';
import { nowTrendingCarouselPodKey, nowTrendingPageKey } from '../pieces/nowTrending';

const texts = tv.nativeProspect;
const smallCard = { width: 160, minHeight: 170 };

export const NowTrendingCarousel = () => (
  <View testID="trending-now-carousel">
    <CmsPageVariant cmsPageKey={nowTrendingPageKey} pod={{ podKey: nowTrendingCarouselPodKey }}>
      <Shows />
    </CmsPageVariant>
  </View>
);

function Shows() {
  const { navigate } = useNavigation();
  const styles = useThemedStyles(createStyles);
  const wideCard = { width: useCarouselTileWidth() };
  const size = useIsFontScaled('regular') ? wideCard : smallCard;
  const { getText, getComponentChildren } = usePodContext().helpers;
  const shows = getComponentChildren();

  if (shows.length === 0) return null;
  return (
    <View style={styles.band}>
      <StylableSection name={sections.nowTrending} marginTopSize="l" showGutter isAnimated>
        <View testID="carousel-header">
          <CarouselHeader header={getText().sub_heading} itemCount={shows.length} type="display6" />
        </View>
        <BasicCarousel
          items={shows}
          styles={styles.list}
          renderItem={({ item: { sub_heading: heading, media, accessibilityHint }, index }) => (
            <View style={[styles.card, size, index === 0 && styles.first]}>
              <PromoCard
                smallCard
                title={heading ?? ''}
                headerType="display7"
                imageSrc={media?.[0]?.asset?.url ?? ''}
                descriptiveText={texts.learnMoreButton}
                accessibilityLabel={`${texts.learnMoreAbout} ${heading ?? ''}`}
                accessibilityHint={accessibilityHint}
                analyticsElement={toAnalyticsElement(heading ?? '')}
                onPress={() =>
                  navigate(ScreenNames.TV_PROSPECT_TRENDING_NOW_CONTENT_SCREEN, {
                    itemIndex: index,
                    heading,
                  })
                }
                testID={`carousel-item-${index}`}
              />
            </View>
          )}
        />
      </StylableSection>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  band: { marginTop: spacing.m, backgroundColor: colors.grey2 },
  list: { marginHorizontal: -spacing.l },
  card: { marginTop: spacing.m, marginRight: spacing.m, marginBottom: spacing.l },
  first: { marginLeft: spacing.l },
}));
