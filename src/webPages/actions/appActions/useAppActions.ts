import { type ContentQueryOptions, useContentQuery } from 'core/content';
import { toQueryString } from 'core/content/toQueryString';
import { type AppAction, transformResponse } from './readAppActions';

const path = '/kova-v2/deeplink_actions';

/** Fetches what calls to action do. The result leaves out unknown ids. */
export const useAppActions = (
  ids: readonly string[],
  options?: ContentQueryOptions<AppAction[] | null>,
) =>
  useContentQuery(
    {
      queryKey: ['AppActions', ids],
      path,
      query: { orvo_id: { $in: ids } },
      paramsSerializer: ({ env, locale, query }) => toQueryString({ env, locale, query }),
      transform: transformResponse,
      traceName: path,
      isAlwaysBritish: true,
    },
    options,
  );
