import { HeroLoading } from 'content/heroSlides/HeroCarousel';
import type { SectionTrackingData } from '../shared/sectionTiles';
import { DynamicHero } from './DynamicHero';
import { TvScreenHeroCarousel } from './TvScreenHeroCarousel';
import type { HeroChoice } from './useHeroChoice';

type Props = { choice: HeroChoice; onLoad(shown: SectionTrackingData): void };

/** Renders the picture or video that was chosen for the customer, or else a carousel of slides. */
export function Hero({ choice: { form, dynamicHeroData, personalisation }, onLoad }: Props) {
  if (form === 'loading') return <HeroLoading />;
  if (form === 'carousel') return <TvScreenHeroCarousel onLoad={onLoad} />;
  return dynamicHeroData && <DynamicHero {...dynamicHeroData} {...{ personalisation, onLoad }} />;
}
