import { home } from 'config/copy/home';
import { HeroComponentKeys } from 'content/hero/heroKeys';

/** Heroes that are shown with a greeting. All other heroes contain their own. */
const heroesWithGreeting: readonly string[] = [
  HeroComponentKeys.homeScreenDefaultGBR,
  HeroComponentKeys.homeScreenDefaultROI,
  HeroComponentKeys.TallisActive,
  HeroComponentKeys.TallisPreactive,
  HeroComponentKeys.LumiraPreactive,
];

export const getGreeting = (heroKey: string, firstName?: string | null) =>
  heroesWithGreeting.includes(heroKey) ? `${home.greeting} ${firstName ?? ''}` : undefined;
