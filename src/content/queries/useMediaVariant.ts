import { type ContentMedia, ContentStacks, parseContent, useContentQuery } from 'core/content';

/** Media items by their full keys, as the service sends them: look for `attributes.key`. */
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
    // An empty filter would ask for every item there is.
    keys.length === 0 ? { queryFn: () => [] } : undefined,
  );
