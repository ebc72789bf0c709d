import { useIsFocused } from '@react-navigation/native';
import { onlineManager, useIsMutating, useQueryClient } from '@tanstack/react-query';
import { BasketActionEnum } from 'core/gateway/schema';
import { useFetchBasketQuery, useUpdateBasketMutation } from 'core/operations/basket.generated';
import { fetchCatalogueProducts, startTvJourney } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AepEdgeEventType } from 'telemetry/analytics/experienceEvents/payloads';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { getIsBasketPopulated, getRemovedBasketData } from '../basket/readBasket';
import { useFetchBasketWithAnalytics } from '../basket/useFetchBasketWithAnalytics';
import type { BasketChange, BasketHandlers } from '../basket/useUpdateBasket';
import { useCaller } from '../catalogue/useCaller';
import { isUpdated, markChange, type Options } from './catalogueOptions';
import { checkBeforeAdding, loadOptions } from './loadOptions';

export type ProductCatalogue = ReturnType<typeof useProductCatalogue>;

/**
 * Returns a product's options and the basket. Both are refetched whenever the page comes into view
 * and after each basket update. This hook keeps the options in its own state, because the store
 * holds only the latest catalogue response of any page, and none while a request is pending.
 */
export function useProductCatalogue(reference: string, products: { reference: string }[]) {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const caller = useCaller();
  const { trackAepBasket } = useAnalytics();
  const isFocused = useIsFocused();
  const basket = useFetchBasketWithAnalytics({ shouldFetchBasket: false, isFocused });

  const [options, setOptions] = useState<Options>();
  const [hasFailed, setHasFailed] = useState(false);
  const latestLoad = useRef(0);

  async function fetchCatalogue() {
    const response = await dispatch(fetchCatalogueProducts({ products, ...caller })).unwrap();
    const all = response?.sales?.catalogue?.products;
    if (!all) throw new Error('The catalogue response has no products');
    return all.filter((product) => product.reference === reference);
  }

  async function fetchBasket() {
    // Offline, the query would be paused rather than fail.
    if (!onlineManager.isOnline()) return;
    // Cancels the first basket request if it is still in flight, because `refetch` would return
    // that request's response, which may already be stale.
    const queryKey = useFetchBasketQuery.getKey({});
    if (!queryClient.getQueryData(queryKey)) await queryClient.cancelQueries({ queryKey });
    const { data, isSuccess } = await basket.refetch();
    return isSuccess && data?.sales?.basket ? data : undefined;
  }

  function load() {
    const id = ++latestLoad.current;
    function show(loaded: Options | undefined) {
      if (id !== latestLoad.current) return;
      setHasFailed(!loaded);
      if (loaded) setOptions(loaded);
    }

    setHasFailed(false);
    const startJourney = () => dispatch(startTvJourney(caller)).unwrap();
    const loading = loadOptions(options, { startJourney, fetchCatalogue, fetchBasket });
    loading.first.then(show);
    loading.fromCatalogue.then((loaded) => loaded && show(loaded));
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

  // An update sent from a page that was closed may still be in flight when this page opens.
  const isUpdating = useIsMutating({ mutationKey: useUpdateBasketMutation.getKey() }) > 0;
  const [wasUpdatingOnMount] = useState(isUpdating);
  useEffect(() => {
    if (wasUpdatingOnMount && !isUpdating) reload();
  }, [wasUpdatingOnMount, isUpdating]);

  async function handleOnBasketUpdate(change: BasketChange) {
    const before = basket.data;
    setOptions((shown) => shown && markChange(shown, change));
    const after = await load().basket;
    if (!before || !after) return;

    if (change.basketAction === BasketActionEnum.Remove) {
      trackAepBasket(AepEdgeEventType.basketRemove, getRemovedBasketData(before, after));
    } else {
      const { basketAdd, basketCreate } = AepEdgeEventType;
      trackAepBasket(getIsBasketPopulated(before) ? basketAdd : basketCreate, after);
    }
  }

  const handlers: BasketHandlers = {
    checkBeforeAdding: (change) => checkBeforeAdding(change, options, load()),
    async isMade(change) {
      const loaded = await load().first;
      if (!loaded) throw new Error('The basket could not be read');
      return isUpdated(loaded, change);
    },
    onSuccessHandler: handleOnBasketUpdate,
    onFailureHandler: () => load().first,
  };

  return {
    /** Undefined until the first response. */
    options,
    hasFailed: hasFailed && !options,
    retry: () => void load(),
    /**
     * True if the basket contains products. If the basket request fails, true if the catalogue
     * shows that this product is in the basket.
     */
    isBasketUpdated:
      getIsBasketPopulated(basket.data) ||
      (basket.isError && !!options?.some(({ inBasket }) => inBasket)),
    containsFreeTrial: basket.containsFreeTrial,
    handlers,
  };
}
