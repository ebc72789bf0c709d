import type { QueryParams } from './toQueryString';
import { type ContentQueryOptions, useContentQuery } from './useContentQuery';

type KOVAV2Query<Data> = {
  id: string;
  request: {
    /** The content type, such as "content_header". */
    endpoint: string;
    /** Selects the entries to fetch, such as `{ key }`. */
    query: QueryParams;
    /** The first part of the cache key. Defaults to the endpoint. */
    key?: string;
  };
  includedContent?: readonly string[];
  transform: (body: string) => Data;
  options?: ContentQueryOptions<Data>;
};

function useVersionTwoContent<Data>(
  contentQuery: KOVAV2Query<Data>,
  { isTraced }: { isTraced: boolean },
) {
  const { id, request, includedContent = [], transform, options } = contentQuery;
  const { endpoint, query, key = endpoint } = request;
  const path = `/kova-v2/${endpoint}`;
  return useContentQuery(
    {
      queryKey: [key, id, includedContent],
      path,
      query,
      include: includedContent,
      transform,
      traceName: isTraced ? `${path} - ${id}` : undefined,
      isAlwaysBritish: true,
    },
    options,
  );
}

/** Fetches version 2 content, such as heroes, articles and journeys. */
export const useKOVAV2Content = <Data>(contentQuery: KOVAV2Query<Data>) =>
  useVersionTwoContent(contentQuery, { isTraced: false });

export const useTraceKOVAV2Content = <Data>(contentQuery: KOVAV2Query<Data>) =>
  useVersionTwoContent(contentQuery, { isTraced: true });
