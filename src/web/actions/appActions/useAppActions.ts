import { type ContentQueryOptions, useContentQuery } from 'core/content';
import { type AppAction, transformResponse } from './readAppActions';

const path = '/kova-v2/deeplink_actions';

/** Looks up what calls to action do. An id that the editors do not know is left out. */
export const useAppActions = (
  ids: readonly string[],
  options?: ContentQueryOptions<AppAction[] | null>,
) =>
  useContentQuery(
    {
      queryKey: ['AppActions', ids],
      path,
      query: { orvo_id: { $in: ids } },
      params: { imageRewrite: undefined },
      transform: transformResponse,
      traceName: path,
      isAlwaysBritish: true,
    },
    options,
  );
