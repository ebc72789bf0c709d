import { HeroLoading } from 'content/heroSlides/HeroCarousel';
import type { SectionTrackingData } from '../ground/sectionTiles';
import { DynamicHero } from './DynamicHero';
import { TvScreenHeroCarousel } from './TvScreenHeroCarousel';
import type { HeroChoice } from './useHeroChoice';

type Props = { choice: HeroChoice; onLoad(shown: SectionTrackingData): void };

/** A picture or film that was chosen for the customer, or else slides. */
export function Hero({ choice: { form, dynamicHeroData, personalisation }, onLoad }: Props) {
  if (form === 'loading') return <HeroLoading />;
  if (form === 'carousel') return <TvScreenHeroCarousel onLoad={onLoad} />;
  return dynamicHeroData && <DynamicHero {...dynamicHeroData} {...{ personalisation, onLoad }} />;
}
