import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { KovaEnvironmentVariables } from 'config/settings';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppSelector } from 'core/store';
import { EN_GB } from 'helpers/locales';
import { contentClient } from './contentClient';
import type { StackPath } from './stacks';
import type { QueryParams } from './toQueryString';

export type ContentQuery<Data> = {
  /** What tells the answer from others. The customer's locale and the stack are added. */
  queryKey: QueryKey;
  stack?: StackPath;
  /** Follows the stack's path, where there is one. */
  path: string;
  /** The filter, such as `{ key }` or `{ key: { $in: keys } }`. */
  query?: QueryParams;
  include?: readonly string[];
  /** Reads the body. For "nothing" it gives null: the cache takes undefined for a failure. */
  transform: (body: string) => Data;
  /** Names the request's span. Without a name it is not traced. */
  traceName?: string;
  /** Some content is written only once, for both countries. */
  isAlwaysBritish?: boolean;
  /** Laid over the usual `env`, `locale` and `imageRewrite`; undefined leaves one out. */
  params?: QueryParams;
  paramsSerializer?: (params: QueryParams) => string;
};

export type ContentQueryOptions<Data, Selected = Data> = Partial<
  UseQueryOptions<Data, Error, Selected>
>;

/** Every question to the content service: say what is asked, and how the answer is read. */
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
    ...options,
  });
}

/** Version-two content is published on its own. */
const getEnvironment = (path: string) =>
  KovaEnvironmentVariables.getValue(
    path.includes('/kova-v2/') ? 'ORVO_CONTENT_KOVA_V2_ENV' : 'ORVO_CONTENT_ENV',
  );
