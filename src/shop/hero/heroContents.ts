import type { ContentMedia, ContentSection } from 'core/content';
import { gradients, orvoUIGradients } from 'design/theme';
import { transformMedia } from './formattedMedia';

export type HeroContents = ReturnType<typeof transformHeroContents>;

export const hasVideoMediaKey = (entry?: ContentMedia) => entry?.key === 'video-media';
export const hasImageMediaKey = (entry?: ContentMedia) => entry?.key === 'image-media';

export const getMediaForDynamicHero = (media: readonly ContentMedia[], kind: string) =>
  media.find(kind === 'video' ? hasVideoMediaKey : hasImageMediaKey) ?? media[0];

export function transformHeroContents(section: Partial<ContentSection> = {}, kind = 'image') {
  const { heading = '', body_text = '', disclaimer = '', media = [], cta = [], theme } = section;
  const [button, link] = cta;
  return {
    heading,
    bodyText: body_text,
    disclaimer,
    gradient: orvoUIGradients[theme?.appearance ?? ''] ?? gradients.lumiraPrimaryGradient,
    ...transformMedia(getMediaForDynamicHero(media, kind)),
    posterImage: transformMedia(media.find(({ key }) => key === 'poster-image')).media,
    ctaText: button?.text?.trim() ?? '',
    ctaUrl: button?.url?.trim() ?? '',
    linkText: link?.text?.trim(),
    linkUrl: link?.url?.trim(),
  };
}
