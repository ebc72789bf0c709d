import { type ContentQueryOptions, useKOVAV2Content } from 'core/content';
import { transformContent } from 'core/content/transformContent';

/** An address that editors keep by itself, for whichever screen needs it. */
export type ContentLink = {
  /** A path of the site, or a full address. */
  default_url?: string;
  overrides?: Record<string, { url?: string }>[];
  /** By content environment. */
  urls?: Record<string, string>;
};

function transformLink(body: string): ContentLink | null {
  const links = transformContent<ContentLink>(body);
  if (!links) throw new TypeError('The answer holds no list of links');
  const [link] = links;
  return link
    ? { default_url: link.default_url, overrides: link.overrides, urls: link.urls }
    : null;
}

export const useKOVAV2ContentStackLink = (
  id: string,
  options?: ContentQueryOptions<ContentLink | null>,
) =>
  useKOVAV2Content({
    id,
    request: { endpoint: 'link', query: { orvo_id: id } },
    transform: transformLink,
    options,
  });
