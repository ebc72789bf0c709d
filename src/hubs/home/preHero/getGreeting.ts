import { home } from 'config/copy/home';
import { HeroComponentKeys } from 'content/hero/heroKeys';

/** The other heroes contain a greeting of their own. */
const heroesWithGreeting: readonly string[] = [
  HeroComponentKeys.homeScreenDefaultGBR,
  HeroComponentKeys.homeScreenDefaultROI,
  HeroComponentKeys.TallisActive,
  HeroComponentKeys.TallisPreactive,
  HeroComponentKeys.LumiraPreactive,
];

export const getGreeting = (heroKey: string, firstName?: string | null) =>
  heroesWithGreeting.includes(heroKey) ? `${home.greeting} ${firstName ?? ''}` : undefined;
