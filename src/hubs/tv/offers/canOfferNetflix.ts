import { ProductCardState } from 'core/products/cardStates';
import { NETFLIX_PREMIUM_SCIDS, NETFLIX_SCIDS } from 'core/products/productLists';

type Held = { reference?: string | null; status?: string | null };

/**
 * True if the hub can offer Netflix. Satellite customers get the offer only until they have
 * Netflix. Customers with TV over the internet also get it afterwards, because they can upgrade to
 * a higher plan.
 */
export function canOfferNetflix(isZeltCustomer: boolean, held: readonly Held[] = []) {
  const enough = isZeltCustomer ? NETFLIX_PREMIUM_SCIDS : NETFLIX_SCIDS;
  return !held.some(
    ({ reference, status }) =>
      enough.includes(reference ?? '') &&
      (status === ProductCardState.ACTIVE || status === ProductCardState.PREACTIVE),
  );
}
