import { useIsFocused } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { BasketActionEnum } from 'core/gateway/schema';
import { refetchNow } from 'core/loading/refetchNow';
import { useRetryWhileFailed } from 'core/loading/useRetryWhileFailed';
import { fetchCatalogueProducts, startTvJourney } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { noop } from 'helpers/values';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useState } from 'react';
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
  const caller = useCaller();
  const { trackAepBasket } = useAnalytics();
  const isFocused = useIsFocused();
  const basket = useFetchBasketWithAnalytics({ shouldFetchBasket: false, isFocused });

  const [catalogue, setCatalogue] = useState<Options>();
  const [hasFailed, setHasFailed] = useState(false);
  const isSameProduct = (option: CatalogueOption) => option.reference === reference;
  const options = catalogue && markBasket(catalogue, basket.isError ? undefined : basket.data);

  async function fetchOptions() {
    const response = await dispatch(fetchCatalogueProducts({ products, ...caller })).unwrap();
    const loaded = response.sales?.catalogue?.products?.filter(isSameProduct);
    if (!loaded?.every(isPriced)) throw new Error('An option has no price');
    setCatalogue(loaded);
    return loaded;
  }

  async function fetchBasket() {
    // Otherwise, this request could open a sales session of its own.
    await dispatch(startTvJourney(caller));
    const data = await refetchNow(basket);
    if (!data.sales?.basket?.monthlyItems?.items) throw new Error('The basket has no items');
    return data;
  }

  /** Returns the basket, or undefined if it could not be fetched. */
  function load() {
    const requests = [fetchOptions(), fetchBasket()] as const;
    Promise.allSettled(requests).then((results) =>
      setHasFailed(results.some(({ status }) => status === 'rejected')),
    );
    return requests[1].catch(noop);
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
  useRetryWhileFailed(hasFailed, load);

  async function showUpdate(change?: BasketChange) {
    const before = basket.data;
    const after = await load();
    if (!change || !before || !after) return;
    if (change.basketAction === BasketActionEnum.Remove) {
      trackAepBasket(AepEdgeEventType.basketRemove, getRemovedBasketData(before, after));
    } else {
      const { basketAdd, basketCreate } = AepEdgeEventType;
      trackAepBasket(getIsBasketPopulated(before) ? basketAdd : basketCreate, after);
    }
  }

  const update = useUpdateBasket(reference, {
    options,
    basket: basket.data,
    fetchBasket,
    fetchOptions,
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
    update,
  };
}
