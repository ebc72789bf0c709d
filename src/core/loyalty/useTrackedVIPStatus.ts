import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import {
  useVipStatusQuery,
  type VipStatusQuery,
  type VipStatusQueryVariables,
} from 'core/operations/vipStatus.generated';
import { EventAction } from 'helpers/events';
import { useEffect, useMemo } from 'react';
import { vipTierSelector } from './statusSelectors';

/**
 * Returns what the selector reads from the loyalty status, and reports the tier to the data layer.
 */
export function useTrackedVIPStatus<Selected>(
  selector: (status: VipStatusQuery) => Selected,
  variables: VipStatusQueryVariables = {},
  options?: Parameters<typeof useVipStatusQuery<VipStatusQuery>>[1],
) {
  const { emitSessionContextUpdate } = useDataLayer();
  const location = useLocationName('hook.trackedVIPStatusQuery');
  const {
    data: status,
    isLoading,
    isError,
    error,
    refetch,
  } = useVipStatusQuery(variables, options);
  const data = useMemo(() => status && selector(status), [status, selector]);
  const vipTier = status && vipTierSelector(status).name;

  useEffect(() => {
    if (vipTier) emitSessionContextUpdate(EventAction.UPDATE_SESSION, location, { vipTier });
  }, [vipTier, location, emitSessionContextUpdate]);

  return { data, isLoading, isError, error, refetch };
}
