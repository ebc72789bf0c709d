import { useIsFocused } from '@react-navigation/native';
import { onlineManager, useQueryClient } from '@tanstack/react-query';
import { BasketActionEnum } from 'core/gateway/schema';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { refetchNow } from 'core/loading/refetchNow';
import { useRetryWhileFailed } from 'core/loading/useRetryWhileFailed';
import { useFetchBasketQuery } from 'core/operations/basket.generated';
import { fetchCatalogueProducts, startTvJourney } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AepEdgeEventType } from 'telemetry/analytics/experienceEvents/payloads';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import {
  type BasketChange,
  getIsBasketPopulated,
  getRemovedBasketData,
} from '../basket/readBasket';
import { useFetchBasketWithAnalytics } from '../basket/useFetchBasketWithAnalytics';
import { useUpdateBasket } from '../basket/useUpdateBasket';
import { useCaller } from '../catalogue/useCaller';
import { type CatalogueOption, markBasket, type Options } from './catalogueOptions';
import { checkBeforeAdding } from './checkBeforeAdding';

export type ProductCatalogue = ReturnType<typeof useProductCatalogue>;

const isPriced = ({ owned, cost }: CatalogueOption) =>
  !!owned || !!(cost?.currency && cost.recurring?.price);

/**
 * Returns a product's options and the basket. Both are refetched whenever the page comes into view
 * and after each basket update. This hook keeps the catalogue in its own state, because the store
 * holds only the latest catalogue response of any page, and none while a request is pending.
 */
export function useProductCatalogue(reference: string, products: { reference: string }[]) {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const caller = useCaller();
  const { trackAepBasket } = useAnalytics();
  const isFocused = useIsFocused();
  const basket = useFetchBasketWithAnalytics({ shouldFetchBasket: false, isFocused });

  const [catalogue, setCatalogue] = useState<Options>();
  const [hasFailed, setHasFailed] = useState(false);
  const latestLoad = useRef(0);
  const options = catalogue && markBasket(catalogue, basket.isError ? undefined : basket.data);

  async function fetchCatalogue() {
    const response = await dispatch(fetchCatalogueProducts({ products, ...caller })).unwrap();
    const all = response?.sales?.catalogue?.products;
    if (!all) throw new Error('The catalogue response has no products');
    const own = all.filter((product) => product.reference === reference);
    if (!own.every(isPriced)) throw new Error('An option has no price');
    return own;
  }

  async function fetchBasket() {
    // Cancels the first basket request if it is still in flight, because `refetch` would return
    // that request's response, which may already be stale.
    const queryKey = useFetchBasketQuery.getKey({});
    if (!queryClient.getQueryData(queryKey)) await queryClient.cancelQueries({ queryKey });
    const data = await refetchNow(basket);
    if (!data.sales?.basket?.monthlyItems?.items)
      throw new Error('The basket has no list of items');
    return data;
  }

  /** Each promise rejects if its request fails or times out. */
  function load() {
    const id = ++latestLoad.current;
    // Both requests wait until the journey has started. Otherwise, the basket request could open a
    // separate sales session.
    const journey = dispatch(startTvJourney(caller)).unwrap();
    const fetchInJourney = <Data>(fetch: () => Promise<Data>) =>
      within(getBlockingTimeout(), journey.then(fetch));
    const loading = {
      catalogue: fetchInJourney(fetchCatalogue),
      basket: fetchInJourney(fetchBasket),
    };

    loading.catalogue.then(
      (loaded) => {
        if (id !== latestLoad.current) return;
        setHasFailed(false);
        setCatalogue(loaded);
      },
      () => id === latestLoad.current && setHasFailed(true),
    );
    loading.basket.catch(noop);
    return loading;
  }

  const reload = useEffectEvent(() => void load());
  useEffect(() => {
    if (!isFocused) return;
    reload();
    // The sales session, and the basket with it, can expire while the app is in the background.
    const stopWatchingApp = appState.subscribe((isActive) => isActive && reload());
    const stopWatchingNetwork = onlineManager.subscribe((isOnline) => isOnline && reload());
    return () => {
      stopWatchingApp();
      stopWatchingNetwork();
    };
  }, [isFocused]);
  useRetryWhileFailed(isFocused && (hasFailed || basket.isError), load);

  async function showUpdate({ basketAction }: BasketChange) {
    const before = basket.data;
    const after = await load().basket;
    if (!before) return;
    if (basketAction === BasketActionEnum.Remove) {
      trackAepBasket(AepEdgeEventType.basketRemove, getRemovedBasketData(before, after));
    } else {
      const { basketAdd, basketCreate } = AepEdgeEventType;
      trackAepBasket(getIsBasketPopulated(before) ? basketAdd : basketCreate, after);
    }
  }

  const { send, ...update } = useUpdateBasket(reference, {
    basket: basket.data,
    fetchBasket: () => load().basket,
    onSuccess: showUpdate,
  });

  return {
    /** Undefined until the first response. */
    options,
    hasFailed: hasFailed && !options,
    retry() {
      setHasFailed(false);
      load();
    },
    /**
     * True if the basket contains products. If the basket request fails, true if the catalogue
     * shows that this product is in the basket.
     */
    isBasketUpdated:
      getIsBasketPopulated(basket.data) ||
      (basket.isError && !!options?.some(({ inBasket }) => inBasket)),
    containsFreeTrial: basket.containsFreeTrial,
    update: {
      ...update,
      send: (change: BasketChange) =>
        send({ change, checkBeforeAdding: () => checkBeforeAdding(change, options, load()) }),
    },
  };
}
