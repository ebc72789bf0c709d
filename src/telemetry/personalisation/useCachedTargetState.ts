import { replaceEqualDeep, skipToken, useQueryClient } from '@tanstack/react-query';
import { useQuery } from 'core/gateway/useQuery';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { useEffect, useEffectEvent, useState } from 'react';
import type { TargetState } from './createTarget';

const nothing: TargetState['locations'] = [];

/**
 * Returns the locations from the customer's last visit until the personalisation service has
 * responded, because the app only calls the service late during its start. The query cache holds
 * the locations, so they are stored and deleted together with all other responses.
 */
export function useCachedTargetState(state: TargetState): TargetState {
  const queryClient = useQueryClient();
  const hasConsent = useAppSelector((app) => selectUserConsents(app).adobeTargetConsent);
  const customerId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);
  const queryKey = ['Personalisation', customerId];
  const { data: cached } = useQuery<TargetState['locations']>({ queryKey, queryFn: skipToken });

  const fetched = state.isLoading || state.isError ? undefined : state.locations;
  const [hasFetched, setHasFetched] = useState(false);
  if (fetched && !hasFetched) setHasFetched(true);

  const storeInCache = useEffectEvent(() => queryClient.setQueryData(queryKey, fetched));
  useEffect(() => {
    if (fetched) storeInCache();
  }, [fetched]);

  const isUsingCache = !hasFetched && !!cached;
  const current = isUsingCache ? (hasConsent ? cached : nothing) : state.locations;
  // Usually nothing has changed since the last visit. Keeping the same array then avoids another
  // render.
  const [shown, setShown] = useState(current);
  const locations = replaceEqualDeep(shown, current);
  if (locations !== shown) setShown(locations);

  return { ...state, locations, isLoading: state.isLoading && !isUsingCache };
}
