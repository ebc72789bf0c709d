import { useQueryClient } from '@tanstack/react-query';
import { refetchPlatform } from './platformKeys';
import { useCorvContext } from './useCorvContext';

/**
 * For a page that is nothing without the hub: `<CmsScreenWithHeader {...frame} onRefreshPull={refresh}>`.
 * A failed query is an error even over an earlier answer. So is one that is switched off, or an
 * answer without a hub: neither would ever end the wait. A form that can be drawn without a hub
 * says so with `isHubOptional`.
 */
export function useHubPage({ isHubOptional = false } = {}) {
  const { hub, corvQuery } = useCorvContext();
  const queryClient = useQueryClient();
  const isError = corvQuery.isError || !corvQuery.isEnabled || (hub === null && !isHubOptional);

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
