import { useIsFocused } from '@react-navigation/native';
import { onlineManager, useIsMutating, useQueryClient } from '@tanstack/react-query';
import { components } from 'config/copy/components';
import { BasketActionEnum } from 'core/gateway/schema';
import { useFetchBasketQuery, useUpdateBasketMutation } from 'core/operations/basket.generated';
import { fetchCatalogueProducts, startTvJourney } from 'core/portfolio/fetchOffers';
import { useAppDispatch } from 'core/store';
import { within } from 'helpers/within';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AepEdgeEventType } from 'telemetry/analytics/experienceEvents/payloads';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { getIsBasketPopulated, getRemovedBasketData } from '../basket/readBasket';
import { useFetchBasketWithAnalytics } from '../basket/useFetchBasketWithAnalytics';
import type { BasketChange } from '../basket/useUpdateBasket';
import { useCaller } from '../catalogue/useCaller';
import { isStillToAdd, markBasket, markChange, type Options } from './catalogueOptions';
import { hasSamePrice } from './describeOption';

/** For how long its answer is preferred to that of a quicker basket. */
const CATALOGUE_FIRST = 2000;

export type ProductCatalogue = ReturnType<typeof useProductCatalogue>;

/**
 * A product's options and the basket, fetched together whenever the page comes into view and after
 * each change. The page holds its own copy: the store has one answer for all pages, and none while
 * it waits for the next.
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
  const [hasNewPrice, setHasNewPrice] = useState(false);
  const latest = useRef(0);

  async function fetchOptions() {
    const answer = await dispatch(fetchCatalogueProducts({ products, ...caller })).unwrap();
    const all = answer?.sales?.catalogue?.products;
    if (!all) throw new Error('The catalogue has not answered');
    return all.filter((product) => product.reference === reference);
  }

  async function fetchBasket() {
    // Without a network the query would wait for one, and the page with it.
    if (!onlineManager.isOnline()) return;
    // A first request that is still on its way would be joined, and tell of the time before.
    const queryKey = useFetchBasketQuery.getKey({});
    if (!queryClient.getQueryData(queryKey)) await queryClient.cancelQueries({ queryKey });
    const { data, isSuccess } = await basket.refetch();
    return isSuccess && data?.sales?.basket ? data : undefined;
  }

  /** The basket speaks for a catalogue that fails and, in a hurry, for one that is slower. */
  function load({ isInHurry = false } = {}) {
    const turn = ++latest.current;
    setHasFailed(false);

    // Side by side with a new journey, the basket might be given a sales session of its own.
    const journey = dispatch(startTvJourney(caller)).unwrap();
    const fromCatalogue = journey.then(fetchOptions).catch(() => undefined);
    const newBasket = journey.then(fetchBasket).catch(() => undefined);
    const fromBasket = newBasket.then((answer) => options && markBasket(options, answer));

    const best = fromCatalogue.then((answer) => answer ?? fromBasket);
    const first = isInHurry ? Promise.race([best, fromBasket.then((told) => told ?? best)]) : best;

    function hold(told: Options | undefined) {
      if (turn !== latest.current) return;
      setHasFailed(!told);
      if (told) setOptions(told);
    }
    if (isInHurry) first.then(hold);
    best.then(hold);

    return { first, best, newBasket };
  }

  const lookUp = () => load({ isInHurry: true }).first;

  /**
   * However fresh the page is, the product may have been added since, in another window or by an
   * update that was given up, or cost more. Only the catalogue knows of prices.
   */
  async function isSafeToAdd(change: BasketChange) {
    setHasNewPrice(false);
    const { first, best } = load({ isInHurry: true });
    const standing = await within(CATALOGUE_FIRST, best).catch(() => first);
    const isNewPrice = !!options && !!standing && !hasSamePrice(options, standing, change);
    setHasNewPrice(isNewPrice);
    return !!standing && !isNewPrice && isStillToAdd(standing, change);
  }

  const reload = useEffectEvent(() => void load());
  useEffect(() => {
    if (!isFocused) return;
    reload();
    // While the app rests, the sales session may end, and the basket with it.
    const stopWatchingApp = appState.subscribe((isActive) => isActive && reload());
    const stopWatchingNetwork = onlineManager.subscribe((isOnline) => isOnline && reload());
    return () => {
      stopWatchingApp();
      stopWatchingNetwork();
    };
  }, [isFocused]);

  // A page that was left may still be changing the basket when this one opens.
  const isChanging = useIsMutating({ mutationKey: useUpdateBasketMutation.getKey() }) > 0;
  const [opensEarly] = useState(isChanging);
  useEffect(() => {
    if (opensEarly && !isChanging) reload();
  }, [opensEarly, isChanging]);

  async function handleOnBasketUpdate(change: BasketChange) {
    const before = basket.data;
    setOptions((held) => held && markChange(held, change));
    const after = await load().newBasket;
    if (!before || !after) return;

    if (change.basketAction === BasketActionEnum.Remove) {
      trackAepBasket(AepEdgeEventType.basketRemove, getRemovedBasketData(before, after));
    } else {
      const { basketAdd, basketCreate } = AepEdgeEventType;
      trackAepBasket(getIsBasketPopulated(before) ? basketAdd : basketCreate, after);
    }
  }

  return {
    /** Absent until the first answer. */
    options,
    hasFailed: hasFailed && !options,
    retry: () => void load(),
    /** Where the basket cannot be read, the options still know of their own product. */
    isBasketUpdated:
      getIsBasketPopulated(basket.data) ||
      (basket.isError && !!options?.some(({ inBasket }) => inBasket)),
    containsFreeTrial: basket.containsFreeTrial,
    handlers: {
      isSafeToAdd,
      onSuccessHandler: handleOnBasketUpdate,
      onFailureHandler: lookUp,
      errorMessage: hasNewPrice ? components.productOptionsSelection.newPrice : undefined,
    },
  };
}
