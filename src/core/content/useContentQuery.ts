import type { QueryKey } from '@tanstack/react-query';
import { KovaEnvironmentVariables } from 'config/settings';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { type UseQueryOptions, useQuery } from 'core/gateway/cache/useQuery';
import { useAppSelector } from 'core/store';
import { EN_GB } from 'helpers/locales';
import { contentClient } from './contentClient';
import type { StackPath } from './stacks';
import type { QueryParams } from './toQueryString';

export type ContentQuery<Data> = {
  /**
   * Identifies the response in the cache. The customer's locale and the stack are added to this
   * key.
   */
  queryKey: QueryKey;
  stack?: StackPath;
  /** Appended to the stack's path, if there is a stack. */
  path: string;
  /** The filter, such as `{ key }` or `{ key: { $in: keys } }`. */
  query?: QueryParams;
  include?: readonly string[];
  /**
   * Parses the response body. Must return null if there is no content, because the query cache
   * treats undefined as an error.
   */
  transform: (body: string) => Data;
  /** The name of the request's tracing span. Requests without a name are not traced. */
  traceName?: string;
  /**
   * Requests the British content for Irish customers too. Use it for content that has no Irish
   * version.
   */
  isAlwaysBritish?: boolean;
  /**
   * Overrides the default parameters `env`, `locale` and `imageRewrite`. Undefined removes a
   * parameter.
   */
  params?: QueryParams;
  paramsSerializer?: (params: QueryParams) => string;
};

export type ContentQueryOptions<Data, Selected = Data> = Partial<
  UseQueryOptions<Data, Error, Selected>
>;

/** Fetches content and caches it. All screens use this hook to read from the content service. */
export function useContentQuery<Data, Selected = Data>(
  request: ContentQuery<Data>,
  options?: ContentQueryOptions<Data, Selected>,
) {
  const { queryKey, stack, path, query, include, transform, isAlwaysBritish, params } = request;
  const traceUtilities = useDataLayer();
  const locale = useAppSelector(({ user }) =>
    isAlwaysBritish ? EN_GB : user.locale,
  ).toLowerCase();

  return useQuery<Data, Error, Selected>({
    queryKey: [...queryKey, ...(isAlwaysBritish ? [] : [locale]), ...(stack ? [stack] : [])],
    async queryFn() {
      const body = await contentClient.get(`${stack ?? ''}${path}`, {
        params: {
          query,
          include,
          env: getEnvironment(path),
          locale,
          imageRewrite: true,
          ...params,
        },
        paramsSerializer: request.paramsSerializer,
        traceName: request.traceName,
        traceUtilities,
      });
      return transform(body);
    },
    meta: { isContent: true },
    ...options,
  });
}

/** Version 2 content has an environment setting of its own. */
const getEnvironment = (path: string) =>
  KovaEnvironmentVariables.getValue(
    path.includes('/kova-v2/') ? 'ORVO_CONTENT_KOVA_V2_ENV' : 'ORVO_CONTENT_ENV',
  );
