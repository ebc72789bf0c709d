import { useIsFocused } from '@react-navigation/native';
import { onlineManager, type RefetchOptions, useQueryClient } from '@tanstack/react-query';
import { useQuery } from 'core/gateway/cache/useQuery';
import { BasketActionEnum } from 'core/gateway/schema';
import { getLoadState } from 'core/loading/getLoadState';
import { refetchNow } from 'core/loading/refetchNow';
import { useRetryWhileFailed } from 'core/loading/useRetryWhileFailed';
import { useFetchBasketQuery } from 'core/operations/basket.generated';
import {
  type CatalogueProductsQuery,
  useCatalogueProductsQuery,
} from 'core/operations/portfolio/catalogue.generated';
import { fetchCatalogueProducts, startTvJourney } from 'core/portfolio/fetchOffers';
import { selectCatalogueProductsByReference } from 'core/portfolio/selectors';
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
  listBasketItems,
} from '../basket/readBasket';
import { useFetchBasketWithAnalytics } from '../basket/useFetchBasketWithAnalytics';
import { useUpdateBasket } from '../basket/useUpdateBasket';
import { useCaller } from '../catalogue/useCaller';
import { type CatalogueOption, markBasket } from './catalogueOptions';

export type ProductCatalogue = ReturnType<typeof useProductCatalogue>;

/**
 * Returns the options without those that the operator lists but does not sell to this customer. Once
 * one is in the basket, the gateway may call none of the others addable. They can still replace it.
 */
function selectOnSale(options: CatalogueOption[], isInBasket: boolean) {
  const onSale = options.filter(
    // The catalogue may not know which one is in the basket, so it could be any of them.
    ({ owned, inBasket, addable }) => !!owned || !!(inBasket ?? isInBasket) || addable !== false,
  );
  return onSale.length > 0 && onSale.every(({ inBasket }) => inBasket) ? options : onSale;
}

const isPriced = ({ owned, cost }: CatalogueOption) =>
  !!owned || !!(cost?.currency && cost.recurring?.price);

/**
 * Returns a product's options and the basket. The basket is refetched whenever the page comes into
 * view, and both after each basket update.
 */
export function useProductCatalogue(
  reference: string,
  products: { reference: string }[],
  isHeld: boolean,
) {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const caller = useCaller();
  const { trackAepBasket } = useAnalytics();
  const isFocused = useIsFocused();
  const basket = useFetchBasketWithAnalytics({ shouldFetchBasket: false, isFocused });
  const [hasBasketFailed, setHasBasketFailed] = useState(false);

  const isInBasket = listBasketItems(basket.data).monthly.some(
    (item) => item?.reference === reference,
  );
  const selectListed = selectCatalogueProductsByReference(reference);
  const selectOptions = (response: CatalogueProductsQuery) => {
    const listed = selectListed(response);
    const onSale = listed && selectOnSale(listed, isInBasket);
    // An option without a monthly price, such as one that is paid once, must not hide the others. If
    // none has a price, the response is incomplete.
    return onSale?.some(isPriced) ? onSale.filter(isPriced) : onSale;
  };
  // Part of the key, because the response from an earlier visit may offer what the customer has bought
  // since.
  const [wasHeld] = useState(isHeld);
  const catalogue = useQuery({
    queryKey: [...useCatalogueProductsQuery.getKey({ products }), { wasHeld }],
    async queryFn() {
      const response = await dispatch(fetchCatalogueProducts({ products, ...caller }));
      if (!selectOptions(response)?.every(isPriced)) throw new Error('An option has no price');
      return response;
    },
    // Each visit refetches the prices, however recent they are.
    refetchOnMount: 'always',
  });
  const loaded = catalogue.data && selectOptions(catalogue.data);
  const options = loaded && markBasket(loaded, basket.isError ? undefined : basket.data);

  const fetchOptions = async () => selectOptions(await refetchNow(catalogue)) ?? [];

  const startSession = () => dispatch(startTvJourney(caller));

  async function fetchBasket({ cancelRefetch = true }: RefetchOptions = {}) {
    // Otherwise, this request could open a sales session of its own.
    await startSession();
    // `refetch` cancels an earlier request only if there is data. Otherwise, it would return the
    // response to that request, which may be stale. Callers that wait for a request that is cancelled
    // silently get the new response.
    if (cancelRefetch)
      queryClient.cancelQueries({ queryKey: useFetchBasketQuery.getKey() }, { silent: true });
    return refetchNow(basket, { cancelRefetch });
  }

  /** Returns the basket, or undefined if it could not be fetched. */
  async function loadBasket(refetchOptions?: RefetchOptions) {
    const data = await fetchBasket(refetchOptions).catch(noop);
    setHasBasketFailed(!data);
    return data ?? undefined;
  }

  // An update that the customer has just started may be waiting for the same response.
  const reloadBasket = useEffectEvent(() => void loadBasket({ cancelRefetch: false }));
  useEffect(() => {
    if (!isFocused) return;
    reloadBasket();
    // The sales session, and the basket with it, can expire while the app is in the background.
    const stopWatchingApp = appState.subscribe((isActive) => isActive && reloadBasket());
    const stopWatchingNetwork = onlineManager.subscribe((isOnline) => isOnline && reloadBasket());
    return () => {
      stopWatchingApp();
      stopWatchingNetwork();
    };
  }, [isFocused]);
  useRetryWhileFailed(hasBasketFailed || basket.isError, () =>
    loadBasket({ cancelRefetch: false }),
  );

  async function showBasket(change?: BasketChange) {
    const before = basket.data;
    const after = await loadBasket();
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
    startSession,
    fetchBasket,
    fetchOptions,
    onSuccess: (change) => Promise.all([showBasket(change), fetchOptions().catch(noop)]),
  });

  return {
    /** Also contains the options that are not sold to this customer. */
    listed: catalogue.data && selectListed(catalogue.data),
    /** Undefined until the first response. */
    options,
    hasFailed: getLoadState(catalogue).isError || (!loaded && catalogue.isPaused),
    retry() {
      catalogue.refetch();
      loadBasket();
    },
    /**
     * True if the basket contains products, or may contain them: if an update has failed because the
     * basket could not be checked, or if the basket request fails and the catalogue shows that this
     * product is in the basket.
     */
    isBasketUpdated:
      getIsBasketPopulated(basket.data) ||
      update.isBasketUnknown ||
      (basket.isError && !!options?.some(({ inBasket }) => inBasket)),
    containsFreeTrial: basket.containsFreeTrial,
    update,
  };
}
