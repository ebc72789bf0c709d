import { useFocusEffect } from '@react-navigation/native';
import { useCorvane } from 'core/homeWifi/useCorvane';
import {
  type RegisteredPodsQuery,
  useRegisteredPodsQuery,
} from 'core/operations/homeWifi/registeredPods.generated';
import {
  MIN_POD_REFETCH_ATTEMPTS,
  POD_ONBOARDING_TIMEOUT,
  POD_REFETCH_INTERVAL,
} from 'core/products';
import { ScreenNames } from 'helpers/screens';
import { startTimeLimit } from 'platform/appState/startTimeLimit';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Extenders } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { useCorvContext } from '../../../network/provider';
import { decideSearch, notConnected, type Outcome } from './decideSearch';

const selectRegisteredExtenders = ({ broadband }: RegisteredPodsQuery) =>
  new Extenders(broadband?.wirelessInternetHub?.wirelessExtenders);

/**
 * Counts the responses by the time at which they arrived, because an identical response does not
 * change the cached data.
 */
function useResponseCount(updatedAt: number) {
  const [last, setLast] = useState({ updatedAt, count: 0 });
  if (updatedAt !== last.updatedAt) setLast({ updatedAt, count: last.count + 1 });
  return last.count;
}

/**
 * Refetches the hub's Wi-Fi pods until a response or the timeout ends the search, and then opens
 * the screen with the result.
 */
export function usePodSearch() {
  const { replace } = useCorvNavigation();
  const { corvQuery } = useCorvContext();
  const { podOnboarding, userInteractions } = useCorvane();
  const [hasEnded, setHasEnded] = useState(false);
  const { isConnected } = useIsConnected();

  const search = useRegisteredPodsQuery(
    {},
    {
      enabled: !hasEnded,
      select: selectRegisteredExtenders,
      gcTime: 0,
      // The search continues while another screen covers it.
      subscribed: true,
      refetchOnMount: 'always',
      refetchInterval: ({ state }) => state.status !== 'error' && POD_REFETCH_INTERVAL,
      refetchIntervalInBackground: true,
    },
  );
  const responseCount = useResponseCount(search.dataUpdatedAt);

  function endWith({ screen, params }: Outcome) {
    if (hasEnded) return;
    setHasEnded(true);
    // The pages to which the customer returns still show the Wi-Fi pod as offline, so refetch the
    // hub.
    if (screen === ScreenNames.CORV_POD_SUCCESS_MODAL && corvQuery.isEnabled) corvQuery.refetch();
    replace<string>(screen, params);
  }

  const checkResponse = useEffectEvent(() => {
    const wanted = podOnboarding?.podReference;
    const hasRetried = !!userInteractions.hasSeenPodRetryScreen;
    const outcome =
      search.data && decideSearch({ pods: search.data, responseCount, wanted, hasRetried });
    if (outcome) endWith(outcome);
  });
  useEffect(() => {
    if (responseCount > 0) checkResponse();
  }, [responseCount]);

  const giveUp = useEffectEvent(() => endWith(notConnected));
  useFocusEffect(
    useCallback(() => {
      if (isConnected) return startTimeLimit(POD_ONBOARDING_TIMEOUT, giveUp);
    }, [isConnected]),
  );

  return {
    // While the phone is offline, the loading modal says so. The search continues once the phone is
    // online.
    frame: isConnected
      ? {
          isError: search.isError && !search.isFetching,
          error: search.error,
          retry: () => void search.refetch(),
        }
      : { isLoading: true },
    isTakingLong: responseCount >= MIN_POD_REFETCH_ATTEMPTS,
    endWith,
  };
}
