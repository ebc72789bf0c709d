import { useFetchBasketQuery } from 'core/operations/basket.generated';
import { useAppDispatch, useAppSelector } from 'core/store';
import { sessionContext } from 'core/store/sessionContexts';
import { selectIsVendraQuoteCreated, setQuoteCreatedForSessionContext } from 'core/store/userSlice';
import { elements, sections } from 'helpers/analyticsKeys';
import { BASKET_CONTEXT_KEY, EVENTS_CONTEXT_KEY, events } from 'helpers/analyticsKeys/basket';
import { useEffect, useRef } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { getEventType, transformBasketDataToAdobe } from './basketTracking';
import { basketContainsFreeTrial } from './readBasket';

type Options = { shouldFetchBasket: boolean; isFocused: boolean };

/** Returns the basket and tracks its changes. `refetch` works even if `shouldFetchBasket` is false. */
export function useFetchBasketWithAnalytics({ shouldFetchBasket, isFocused }: Options) {
  const { data, isError, refetch } = useFetchBasketQuery(
    {},
    { enabled: shouldFetchBasket && isFocused },
  );
  const quoteCreated = useAppSelector(selectIsVendraQuoteCreated);
  const dispatch = useAppDispatch();
  const { trackBasket } = useAnalytics();
  const lastTracked = useRef('');

  useEffect(() => {
    if (!isFocused || !data) return;
    const products = transformBasketDataToAdobe(data);
    if (products === lastTracked.current) return;
    // Also remembers a basket that expired. The next one counts as new, even with the same products.
    lastTracked.current = products;
    const eventType = getEventType(products, quoteCreated);
    if (!eventType) return;

    trackBasket(eventType, sections.yourBasketBanner, elements.viewBasket, {
      [BASKET_CONTEXT_KEY]: products,
      ...(!quoteCreated && { [EVENTS_CONTEXT_KEY]: events.open }),
    });
    if (!quoteCreated) dispatch(setQuoteCreatedForSessionContext(sessionContext.vendra));
  }, [data, isFocused, quoteCreated, trackBasket, dispatch]);

  return { data, isError, refetch, containsFreeTrial: basketContainsFreeTrial(data) };
}
