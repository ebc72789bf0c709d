import { type Query, useQueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig, subscribeToRemoteConfig } from 'config/remote';
import { useRefetchHomeData } from 'core/home/useRefetchHomeData';
import { getTimeElapsedCorvaneState } from 'core/homeWifi/activationWindows';
import { areZtr40FeaturesEnabled } from 'core/homeWifi/areZtr40FeaturesEnabled';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useCheckHubInPortfolioQuery } from 'core/operations/homeWifi/checkHubInPortfolio.generated';
import {
  type CorvActivatedQuery,
  useCorvActivatedQuery,
} from 'core/operations/homeWifi/corvActivated.generated';
import { useServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';
import {
  ACTIVATION_POLLING_INTERVAL,
  type ProductsCollection,
  selectProductsCollection,
} from 'core/products';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { useEffect, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { PlatformStatus } from '../network/provider/usePlatformStatus';
import { selectActivationState } from './selectActivationState';

const holdsEligibleHub = (products: ProductsCollection) =>
  areZtr40FeaturesEnabled(products) || products.isHubNovaActiveOrPreactive;

/**
 * Until the hub is ready, every response is immediately stale, so that the app refetches when the
 * customer restarts the app or returns to it.
 */
function getStaleTime({ state }: Query<CorvActivatedQuery>) {
  const last = state.data && selectActivationState(state.data);
  const wasReady = last?.corvAccountActivated && last.hubFirmwareSupported;
  return wasReady ? KovaRemoteConfig.CACHE_DEFAULT_STALE_TIME : 0;
}

/** Fetches and stores whether the customer has a home Wi-Fi hub, and whether the hub is ready. */
export function useHubActivation(): PlatformStatus {
  const dispatch = useAppDispatch();
  const corvane = useCorvane();
  // Called after every response, so that the check uses the current time and not the time of the
  // last render.
  const getPollingInterval = () =>
    getTimeElapsedCorvaneState(corvane).shouldPoll && ACTIVATION_POLLING_INTERVAL;

  const portfolio = useCheckHubInPortfolioQuery(
    {},
    {
      enabled: corvane.isCorvaneEnabled,
      select: selectProductsCollection,
      // A new hub can be in the customer's hands before it is in their portfolio.
      refetchInterval: corvane.isHubInPortfolio ? false : getPollingInterval,
      staleTime: 0,
    },
  );
  const activation = useCorvActivatedQuery(
    {},
    {
      enabled: corvane.isCorvaneCustomer,
      select: selectActivationState,
      refetchInterval: getPollingInterval,
      staleTime: getStaleTime,
    },
  );

  // The cache can still have a response from before the home Wi-Fi was switched off.
  const products = corvane.isCorvaneEnabled ? portfolio.data : undefined;
  // The operator can enable or disable the Irish hub while the app is open.
  const isEligible = useSyncExternalStore(
    subscribeToRemoteConfig,
    () => products && holdsEligibleHub(products),
  );
  useLayoutEffect(() => {
    if (isEligible !== undefined) dispatch(actions.setHubInPortfolio(isEligible));
  }, [isEligible, dispatch]);

  const activationState = isEligible ? activation.data : undefined;
  useLayoutEffect(() => {
    if (activationState) dispatch(actions.setActivationState(activationState));
  }, [activationState, dispatch]);

  // Until the gateway knows that a new hub is online, Home invites the customer to plug it in, and
  // the status of their services is unknown.
  const queryClient = useQueryClient();
  const refetchHomeData = useRefetchHomeData();
  const isActivated = activationState?.corvAccountActivated;
  const wasActivated = useRef(isActivated);
  useEffect(() => {
    if (isActivated && wasActivated.current === false) {
      refetchHomeData();
      queryClient.invalidateQueries({ queryKey: useServiceCheckerQuery.getKey() });
    }
    wasActivated.current = isActivated;
  }, [isActivated, refetchHomeData, queryClient]);

  const isKnown = isEligible === false || activationState !== undefined;
  const isOutOfReach = [portfolio, activation].some(({ isError, isPaused }) => isError || isPaused);
  if (isKnown || !corvane.isCorvaneEnabled) return 'known';
  return isOutOfReach ? 'failed' : 'pending';
}
