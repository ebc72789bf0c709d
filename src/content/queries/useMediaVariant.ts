import { type ContentMedia, ContentStacks, parseContent, useContentQuery } from 'core/content';

/**
 * Loads media items by their full keys, in the service's own format. Find an item by
 * `attributes.key`.
 */
export const useMediaVariant = (keys: readonly string[]) =>
  useContentQuery(
    {
      queryKey: keys,
      path: `${ContentStacks.CCV2}/media`,
      query: { key: { $in: keys } },
      isAlwaysBritish: true,
      params: { imageRewrite: undefined },
      transform: (body) => parseContent<ContentMedia>(body).data ?? [],
    },
    // An empty filter would load all items.
    keys.length === 0 ? { queryFn: () => [] } : undefined,
  );
