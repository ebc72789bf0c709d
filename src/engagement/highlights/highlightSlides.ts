import type { ContentSection } from 'core/content';

export type HighlightSlide = ReturnType<typeof formatNewHighlight>;

/** Converts one section of a highlight's pod to a slide. */
export const formatNewHighlight = ({ media, heading, body_text, cta }: ContentSection) => ({
  featureImageUri: media?.[0]?.asset?.url,
  iconUri: media?.[1]?.asset?.url,
  gradientText: heading,
  description: body_text,
  closeButtonText: cta?.find(({ key }) => key === 'cta')?.text,
});
