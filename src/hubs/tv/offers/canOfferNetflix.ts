import { ProductCardState } from 'core/products/cardStates';
import { NETFLIX_PREMIUM_SCIDS, NETFLIX_SCIDS } from 'core/products/productLists';

type Held = { reference?: string | null; status?: string | null };

/**
 * True if the hub can offer Netflix. Customers with TV over the internet can also upgrade to a
 * higher plan. Satellite customers can only add Netflix if they do not have it.
 */
export function canOfferNetflix(isZeltCustomer: boolean, held: readonly Held[] = []) {
  const enough = isZeltCustomer ? NETFLIX_PREMIUM_SCIDS : NETFLIX_SCIDS;
  return !held.some(
    ({ reference, status }) =>
      enough.includes(reference ?? '') &&
      (status === ProductCardState.ACTIVE || status === ProductCardState.PREACTIVE),
  );
}
