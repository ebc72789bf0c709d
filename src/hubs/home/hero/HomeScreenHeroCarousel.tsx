import { HeroCarousel } from 'content/heroSlides/HeroCarousel';
import type { HeroSlideRecord } from 'content/heroSlides/slideRecord';
import { useCmsHeroCarouselSlides } from 'content/heroSlides/useCmsHeroCarouselSlides';
import { sections } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { HOMESCREEN_CMS_PAGE_VARIANT } from './useHomeHeroSlides';

const HOMESCREEN_HERO_DEFAULT_POD_KEY_UK = 'zuviz3.homepage.hero.defaultUk';
const HOMESCREEN_HERO_DEFAULT_POD_KEY_ROI = 'zuviz3.homepage.hero.defaultRoi';
const HOMESCREEN_HERO_IS_ROI_DEFAULT_VALUE = false;

const locations = [
  adobeTargetLocations.homeScreenHero1,
  adobeTargetLocations.homeScreenHero2,
  adobeTargetLocations.homeScreenHero3,
  adobeTargetLocations.homeScreenHero4,
];

type Props = { isROI?: boolean; onSlideListDefined: (slides: HeroSlideRecord[]) => void };

export function HomeScreenHeroCarousel({
  isROI = HOMESCREEN_HERO_IS_ROI_DEFAULT_VALUE,
  onSlideListDefined,
}: Props) {
  const { slides, isLoading } = useCmsHeroCarouselSlides({
    cmsPageKey: HOMESCREEN_CMS_PAGE_VARIANT,
    defaultSlidePodKeyList: [
      isROI ? HOMESCREEN_HERO_DEFAULT_POD_KEY_ROI : HOMESCREEN_HERO_DEFAULT_POD_KEY_UK,
    ],
    heroSlideAdobeTargetMboxes: locations,
    analyticsSectionName: sections.heroCarousel,
  });

  useEffect(() => {
    if (slides) onSlideListDefined(slides);
  }, [slides, onSlideListDefined]);

  return <HeroCarousel isLoading={isLoading} slides={slides} testID="home-hero-carousel" />;
}
