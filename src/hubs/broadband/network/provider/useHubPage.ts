import { useQueryClient } from '@tanstack/react-query';
import { refetchPlatform } from './platformKeys';
import { useCorvContext } from './useCorvContext';
import { useRefetchOnVisit } from './useRefetchOnVisit';

/**
 * For a page that needs the hub:
 * `<CmsScreenWithHeader {...frame} onRefreshPull={refresh}>`.
 *
 * A failed query is an error even if an earlier response is cached. A disabled query and a response
 * without a hub are errors too, because the page would otherwise never stop loading. Set
 * `isHubOptional` for a form that also works without a hub.
 *
 * Set `isInTab` for a page of the Broadband tab, so that each visit refetches a stale hub. A visit to a
 * form does not, because a failure would replace the form with an error page.
 */
export function useHubPage({ isHubOptional = false, isInTab = false } = {}) {
  const { hub, corvQuery } = useCorvContext();
  const queryClient = useQueryClient();
  const isError = corvQuery.isError || !corvQuery.isEnabled || (hub === null && !isHubOptional);

  useRefetchOnVisit(isInTab);

  const refresh = (): Promise<unknown> =>
    corvQuery.isEnabled ? corvQuery.refetch() : refetchPlatform(queryClient);

  return {
    hub: hub ?? undefined,
    frame: {
      isLoading: !isError && hub === undefined,
      isError,
      error: corvQuery.error ?? undefined,
      retry: refresh,
    },
    refresh,
  };
}
