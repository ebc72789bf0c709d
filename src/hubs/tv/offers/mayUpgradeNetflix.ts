import { ProductCardState } from 'core/products/cardStates';
import { NETFLIX_PREMIUM_SCIDS, NETFLIX_SCIDS } from 'core/products/productLists';

type Held = { reference?: string | null; status?: string | null };

/** Over the internet a higher plan is offered; by satellite only a first one. */
export function mayUpgradeNetflix(isZeltCustomer: boolean, held: readonly Held[] = []) {
  const enough = isZeltCustomer ? NETFLIX_PREMIUM_SCIDS : NETFLIX_SCIDS;
  return !held.some(
    ({ reference, status }) =>
      enough.includes(reference ?? '') &&
      (status === ProductCardState.ACTIVE || status === ProductCardState.PREACTIVE),
  );
}
