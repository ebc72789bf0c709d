import { components } from 'config/copy/components';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { within } from 'helpers/within';
import type { BasketResponse } from '../basket/readBasket';
import { UpdateNotSent } from '../basket/UpdateNotSent';
import type { BasketChange } from '../basket/useUpdateBasket';
import { isAlreadyAdded, markBasket, type Options } from './catalogueOptions';
import { hasSamePrice } from './describeOption';

type Requests = {
  startJourney: () => Promise<unknown>;
  fetchCatalogue: () => Promise<Options>;
  fetchBasket: () => Promise<BasketResponse>;
};

type Loading = ReturnType<typeof loadOptions>;

/** Resolves to the first result that is defined, or to undefined if neither is. */
const firstDefined = <Result>(one: Promise<Result>, other: Promise<Result>) =>
  Promise.race([one.then((result) => result ?? other), other.then((result) => result ?? one)]);

/**
 * Fetches a product's options and the basket in parallel. Each promise resolves to undefined if
 * its request fails or times out.
 */
export function loadOptions(
  shown: Options | undefined,
  { startJourney, fetchCatalogue, fetchBasket }: Requests,
) {
  // Both requests wait until the journey has started. Otherwise, the basket request could open a
  // separate sales session.
  const journey = startJourney();
  const fetchInJourney = <Data>(fetch: () => Promise<Data>) =>
    within(getBlockingTimeout(), journey.then(fetch)).catch(() => undefined);

  const fromCatalogue = fetchInJourney(fetchCatalogue);
  const basket = fetchInJourney(fetchBasket);
  // The basket lists only added products, so it can only update options that are already shown.
  const fromBasket = basket.then((response) => shown && markBasket(shown, response));
  return { fromCatalogue, fromBasket, basket, first: firstDefined(fromCatalogue, fromBasket) };
}

/** Rejects unless the product can still be added at the price shown. */
export async function checkBeforeAdding(
  change: BasketChange,
  shown: Options | undefined,
  { fromCatalogue, fromBasket }: Pick<Loading, 'fromCatalogue' | 'fromBasket'>,
) {
  // The basket can show that the product was added, but only the catalogue has the current price.
  const ifAdded = fromBasket.then((options) =>
    options && isAlreadyAdded(options, change) ? options : undefined,
  );
  const current = await firstDefined(fromCatalogue, ifAdded);
  if (!current || isAlreadyAdded(current, change)) throw new UpdateNotSent();
  if (!hasSamePrice(shown ?? [], current, change)) {
    throw new UpdateNotSent(components.productOptionsSelection.newPrice);
  }
}
