import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useQuery } from 'core/gateway/cache/useQuery';
import { useVendraCatalogueQuery } from 'core/operations/portfolio/catalogue.generated';
import { fetchVendraOffers } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { createUuid } from 'helpers/createUuid';
import { EventAction } from 'helpers/events';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { getTvPlatform } from 'shop/catalogue/tvPlatform';
import { useCaller } from 'shop/catalogue/useCaller';

/**
 * Fetches the offers once their section has scrolled into view, because the request starts a sales
 * interaction.
 */
export function useFetchOffers(isZeltCustomer: boolean) {
  const dispatch = useAppDispatch();
  const caller = useCaller();
  const { emitEvent } = useDataLayer();
  const location = useLocationName('vendra');
  const targetComponent = useRef<View>(null);
  const [hasBeenSeen, setHasBeenSeen] = useState(false);

  const { catalogueName } = getTvPlatform(isZeltCustomer);
  const offers = useQuery({
    queryKey: useVendraCatalogueQuery.getKey({ catalogueName }),
    queryFn: () => dispatch(fetchVendraOffers({ catalogueName, ...caller })),
    enabled: hasBeenSeen,
    // Each return to the tab refetches the offers, however recent they are.
    refetchOnMount: 'always',
  });

  function onTargetComponentVisible() {
    if (hasBeenSeen) return;
    setHasBeenSeen(true);
    emitEvent(EventAction.APP_EVENT, location, {
      message: 'Fetching native Vendra offer and starting new sales interaction',
      correlationId: createUuid(),
    });
  }

  return { offers, lazyFunctionProps: { targetComponent, onTargetComponentVisible } };
}

export type Offers = ReturnType<typeof useFetchOffers>['offers'];
