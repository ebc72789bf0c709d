import { HeroCarousel } from 'content/heroSlides/HeroCarousel';
import { useCmsHeroCarouselSlides } from 'content/heroSlides/useCmsHeroCarouselSlides';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { sections } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import type { SectionTrackingData } from '../shared/sectionTiles';

export const TV_SCREEN_HERO_CMS_PAGE_VARIANT = 'zuviz3.tvscreen.hero';
const TV_SCREEN_HERO_POD_KEYS_UK = ['zuviz3.tvscreen.hero.defaultUk'];
const TV_SCREEN_HERO_POD_KEYS_ROI = ['zuviz3.tvscreen.hero.defaultRoi'];

const locations = [
  adobeTargetLocations.tvScreenHero1,
  adobeTargetLocations.tvScreenHero2,
  adobeTargetLocations.tvScreenHero3,
];

export function TvScreenHeroCarousel({ onLoad }: { onLoad(shown: SectionTrackingData): void }) {
  const { isRoiCustomer } = useAppSelector(selectUser);
  const { slides, isLoading } = useCmsHeroCarouselSlides({
    cmsPageKey: TV_SCREEN_HERO_CMS_PAGE_VARIANT,
    defaultSlidePodKeyList: isRoiCustomer
      ? TV_SCREEN_HERO_POD_KEYS_ROI
      : TV_SCREEN_HERO_POD_KEYS_UK,
    heroSlideAdobeTargetMboxes: locations,
    analyticsSectionName: sections.heroCarousel,
  });

  useEffect(() => {
    if (slides) onLoad({ sectionName: sections.tvScreenHeroCarousel, trackingData: slides });
  }, [slides, onLoad]);

  return (
    <HeroCarousel
      {...{ slides, isLoading }}
      analyticsSectionName={sections.tvScreenHeroCarousel}
      testID="tv-hero-carousel"
    />
  );
}
