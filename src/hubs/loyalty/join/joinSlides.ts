import { joinVIP } from 'config/copy/vip';
import type { ContentMedia, ContentResource } from 'core/content';

export type Slide = { imageUrl?: string; title: string; body: string; accessibilityHint: string };

/** In the order of the slides. */
export const slideMediaKeys = [
  'zuviz3.vipIntroWelcomeHero',
  'zuviz3.vipIntroGiftHero',
  'zuviz3.vipIntroTicketsHero',
];

/** Returns as many slides as there are pictures, but at least one. */
export const getJoinSlides = (media: readonly ContentResource<ContentMedia>[] = []): Slide[] =>
  joinVIP.carouselData.slice(0, Math.max(1, media.length)).map((texts, index) => ({
    ...texts,
    imageUrl: media.find(({ attributes }) => attributes?.key === slideMediaKeys[index])?.attributes
      ?.asset?.url,
  }));
