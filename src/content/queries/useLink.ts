import { type ContentQueryOptions, useKOVAV2Content } from 'core/content';
import { transformContent } from 'core/content/transformContent';

/** A link that is stored separately in the content service, so that any screen can use it. */
export type ContentLink = {
  /** A path on the operator's site, or a full URL. */
  default_url?: string;
  overrides?: Record<string, { url?: string }>[];
  /** URLs, by content environment. */
  urls?: Record<string, string>;
};

function transformLink(body: string): ContentLink | null {
  const links = transformContent<ContentLink>(body);
  if (!links) throw new TypeError('The response does not contain a list of links');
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
