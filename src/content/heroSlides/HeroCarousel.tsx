import { Carousel } from 'design/carousel';
import { StylableSection } from 'design/press';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { useWindowSize } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { HeroSlide } from './HeroSlide';
import type { HeroSlideRecord } from './slideRecord';
import { useHeroSlideProps } from './useHeroSlideProps';

type Props = {
  slides?: readonly HeroSlideRecord[];
  isLoading: boolean;
  analyticsSectionName?: string;
  testID?: string;
};

/** Renders a spinner that is about as high as the hero. The default is the height of a slide. */
export function HeroLoading({ height }: { height?: number }) {
  const window = useWindowSize();
  return (
    <View
      style={{ height: height ?? window.height / 2, justifyContent: 'center' }}
      testID="hero-loading"
    >
      <LoadingSpinner />
    </View>
  );
}

export function HeroCarousel({
  slides = [],
  isLoading,
  analyticsSectionName = sections.heroCarousel,
  testID,
}: Props) {
  const pages = useHeroSlideProps(slides);

  if (isLoading) return <HeroLoading />;
  if (pages.length === 0) return null;
  return (
    <StylableSection name={analyticsSectionName}>
      <Carousel
        bounces={pages.length > 1}
        data={pages}
        renderItem={({ item }) => <HeroSlide {...item} />}
        showPrevNextButtons
        testID={testID}
      />
    </StylableSection>
  );
}
