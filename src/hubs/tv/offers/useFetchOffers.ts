import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useRetryWhileFailed } from 'core/loading/useRetryWhileFailed';
import { fetchVendraOffers } from 'core/portfolio/fetchOffers';
import { selectVendraOffers } from 'core/portfolio/selectors';
import { useAppDispatch, useAppSelector } from 'core/store';
import type { LazyFunctionProps } from 'design/press';
import { createUuid } from 'helpers/createUuid';
import { EventAction } from 'helpers/events';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { getTvPlatform } from 'shop/catalogue/tvPlatform';
import { useCaller } from 'shop/catalogue/useCaller';

/**
 * Fetches the offers once their section has scrolled into view, because the request starts a sales
 * interaction. Fetches them again at each return to the hub, because the customer may have bought
 * one.
 */
export function useFetchOffers(isZeltCustomer: boolean) {
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const { emitEvent } = useDataLayer();
  const { isConnected } = useIsConnected();
  const location = useLocationName('vendra');
  const targetComponent = useRef<View>(null);
  const hasBeenVisited = useRef(false);
  const hasFetched = useRef(false);
  const [hasBeenSeen, setHasBeenSeen] = useState(false);

  const { catalogueName } = getTvPlatform(isZeltCustomer);
  const fetchOffers = () => dispatch(fetchVendraOffers({ catalogueName, ...caller }));
  const { status } = useAppSelector(selectVendraOffers);
  useRetryWhileFailed(status === 'pending' ? undefined : status === 'rejected', fetchOffers);

  useOnFocus(() => {
    // Without a network, a refetch would only remove the offers that are shown.
    if (hasBeenVisited.current && targetComponent.current && isConnected) fetchOffers();
    hasBeenVisited.current = true;
  });

  const startInteraction = useEffectEvent(() => {
    if (hasFetched.current) return;
    hasFetched.current = true;
    emitEvent(EventAction.APP_EVENT, location, {
      message: 'Fetching native Vendra offer and starting new sales interaction',
      correlationId: createUuid(),
    });
    fetchOffers();
  });
  // If the section scrolled into view while offline, fetches the offers once the network returns.
  useEffect(() => {
    if (hasBeenSeen && isConnected) startInteraction();
  }, [hasBeenSeen, isConnected]);

  const onTargetComponentVisible = () => setHasBeenSeen(true);
  return { targetComponent, onTargetComponentVisible } satisfies LazyFunctionProps;
}
