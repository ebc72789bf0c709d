import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { fetchVendraOffers } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { useEachVisit } from 'core/useEachVisit';
import type { LazyFunctionProps } from 'design/press';
import { createUuid } from 'helpers/createUuid';
import { EventAction } from 'helpers/events';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { getTvPlatform } from 'shop/catalogue/tvPlatform';
import { useCaller } from 'shop/catalogue/useCaller';

/**
 * Asking for offers begins a sales interaction, so it waits until their place has come into view.
 * Each return to the hub asks again: the customer may have bought one.
 */
export function useFetchOffers(isZeltCustomer: boolean) {
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const { emitEvent } = useDataLayer();
  const { isConnected } = useIsConnected();
  const location = useLocationName('vendra');
  const targetComponent = useRef<View>(null);
  const hasBeenVisited = useRef(false);
  const hasBeenAsked = useRef(false);
  const [hasBeenSeen, setHasBeenSeen] = useState(false);

  const { catalogueName } = getTvPlatform(isZeltCustomer);
  const fetchOffers = () => dispatch(fetchVendraOffers({ catalogueName, ...caller }));

  useEachVisit(() => {
    // Without a network, the offers that are shown would only be lost.
    if (hasBeenVisited.current && targetComponent.current && isConnected) fetchOffers();
    hasBeenVisited.current = true;
  });

  const startInteraction = useEffectEvent(() => {
    if (hasBeenAsked.current) return;
    hasBeenAsked.current = true;
    emitEvent(EventAction.APP_EVENT, location, {
      message: 'Fetching native Vendra offer and starting new sales interaction',
      correlationId: createUuid(),
    });
    fetchOffers();
  });
  // Seen without a network, they are asked for when it is back.
  useEffect(() => {
    if (hasBeenSeen && isConnected) startInteraction();
  }, [hasBeenSeen, isConnected]);

  const onTargetComponentVisible = () => setHasBeenSeen(true);
  return { targetComponent, onTargetComponentVisible } satisfies LazyFunctionProps;
}
