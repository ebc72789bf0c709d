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

/** What the selector reads of the loyalty status; the tier is told to everyone who listens. */
export function useTrackedVIPStatus<Selected>(
  selector: (status: VipStatusQuery) => Selected,
  variables: VipStatusQueryVariables = {},
  options?: Parameters<typeof useVipStatusQuery<VipStatusQuery>>[1],
) {
  const { emitSessionContextUpdate } = useDataLayer();
  const location = useLocationName('hook.trackedVIPStatusQuery');
  const { data: status, isLoading, isError, refetch } = useVipStatusQuery(variables, options);
  const data = useMemo(() => status && selector(status), [status, selector]);
  const vipTier = status && vipTierSelector(status).name;

  useEffect(() => {
    if (vipTier) emitSessionContextUpdate(EventAction.UPDATE_SESSION, location, { vipTier });
  }, [vipTier, location, emitSessionContextUpdate]);

  return { data, isLoading, isError, refetch };
}
