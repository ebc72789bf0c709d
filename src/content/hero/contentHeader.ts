import type { KOVAV2LinkOverrides } from 'config/urls';
import type { ExitDialog } from 'webPages/actions/urlAction';
import type { ContentSection, DeepPartial, VideoEntry } from '../dynamic/sections/section';

type Link = { default_url?: string; overrides?: Parameters<typeof KOVAV2LinkOverrides>[2] };

/** The possible targets of a hero's button. */
type OpenAction = {
  url_internal?: { button_text?: { text?: string }[]; link?: Link[]; url?: string };
  url_external?: { url?: string; exit_dialog?: ExitDialog };
  article?: DeepPartial<{ article: { orvo_article_id: string }[] }>;
};

/** The hero at the top of a hub, in the format of the content service. */
export type ContentHeader = {
  content?: readonly ContentSection[];
  content_header_button_action?: { action?: { open?: OpenAction[] } }[];
};

export type HeroMedia = DeepPartial<{ media: { video: VideoEntry }[] }>;

/**
 * Returns a copy of the headers in which the first section shows the video of the customer's Lumira
 * set instead of its own image or video.
 */
export function withLumiraMedia(headers: ContentHeader[], media: HeroMedia[]): ContentHeader[] {
  const [header, ...otherHeaders] = headers;
  const [section, ...otherSections] = header?.content ?? [];
  const block = section?.media_new;
  const lumiraVideo = media[0]?.media?.[0]?.video;
  if (!block || !lumiraVideo) return headers;

  const media_new = { ...block, image: block.image && [], video: block.video && [lumiraVideo] };
  return [{ ...header, content: [{ ...section, media_new }, ...otherSections] }, ...otherHeaders];
}
