import type { ContentFile, ContentResponse } from 'core/content';

export type StorySegment = {
  /** Identifies the segment in analytics and in the list of viewed segments. */
  analyticsElement: string;
  media: { url?: string };
  overlayText?: string;
  ctas: { title?: string; url?: string }[];
};

type Badge = { name: string; logo: { url?: string } };

/** A story as defined in the content. */
export type Story = {
  /** Identifies the story in personalisation, in analytics and in the list of viewed segments. */
  analyticsElement: string;
  thumbnail: Badge;
  channel: Badge;
  segments: StorySegment[];
};

export type StoryData = Story & { isViewed: boolean };

export type StoryAttributes = {
  analytics_reference?: string;
  thumbnail?: { title?: string; image?: ContentFile };
  channel?: { name?: string; logo?: ContentFile }[];
  segments?: {
    analytics_reference?: string;
    media?: ContentFile;
    overlay_text?: string;
    ctas?: { title?: string; href?: string }[];
  }[];
};

/** Returns the stories of the first group, in its order. A story can have missing details. */
export function transformStoriesCMSDataToStoryData({ data, included }: ContentResponse): Story[] {
  const references = data?.[0]?.relationships?.stories?.data ?? [];
  return references.flatMap(({ id }) => {
    const attributes = included?.find((resource) => resource.id === id)?.attributes;
    return attributes ? toStory(attributes) : [];
  });
}

function toStory(attributes: StoryAttributes): Story {
  const {
    analytics_reference = '',
    thumbnail,
    channel: [channel] = [],
    segments = [],
  } = attributes;
  return {
    analyticsElement: analytics_reference,
    thumbnail: { name: thumbnail?.title ?? '', logo: { url: thumbnail?.image?.url } },
    channel: { name: channel?.name ?? '', logo: { url: channel?.logo?.url } },
    segments: segments.map(({ analytics_reference = '', media, overlay_text, ctas = [] }) => ({
      analyticsElement: analytics_reference,
      media: { url: media?.url },
      overlayText: overlay_text,
      ctas: ctas.map(({ title, href }) => ({ title, url: href })),
    })),
  };
}

export const getSegmentIds = ({ segments }: Story) =>
  segments.map(({ analyticsElement }) => analyticsElement);
