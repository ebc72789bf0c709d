import type { BasketData } from 'core/gateway/completeBasket';
import { BasketActionEnum, type ProductInput } from 'core/gateway/schema';
import type { FetchBasketQuery, MonthlyItemFragment } from 'core/operations/basket.generated';
import { getDurationInMonths } from 'helpers/getDurationInMonths';

export type BasketResponse = BasketData<FetchBasketQuery> | null | undefined;

/** Returns the monthly and the one-off items. Both lists can contain null. */
export function listBasketItems(response: BasketResponse) {
  const basket = response?.sales?.basket;
  return { monthly: basket?.monthlyItems?.items ?? [], oneOff: basket?.oneOffItems?.items ?? [] };
}

/** True if the gateway lists every monthly item, so that no other product can be in the basket. */
export const listsAllItems = (response: BasketResponse) =>
  !!response?.sales?.basket?.monthlyItems?.items?.every((item) => item?.reference);

export function getIsBasketPopulated(response: BasketResponse) {
  const { monthly, oneOff } = listBasketItems(response);
  return monthly.length + oneOff.length > 0;
}

/**
 * The modifications have the sales action "PROVIDE" for removals too, so only `basketAction` shows
 * whether a product is added or removed.
 */
export type BasketChange = {
  basketAction: BasketActionEnum;
  modifications: readonly ProductInput[];
};

/**
 * True if both contracts last equally long, or have no duration. The basket may write "P1Y" where the
 * catalogue writes "P12M".
 */
export function isSameDuration(one?: string | null, other?: string | null) {
  const months = getDurationInMonths(one);
  return months > 0 ? months === getDurationInMonths(other) : (one ?? '') === (other ?? '');
}

/** True if the basket shows that the change has been made. False without a basket. */
export function containsChange(
  response: BasketResponse,
  { basketAction, modifications }: BasketChange,
) {
  const { monthly } = listBasketItems(response);
  const isRemoval = basketAction === BasketActionEnum.Remove;
  const isListed = ({ reference, contractLength }: ProductInput) =>
    monthly.some(
      (item) =>
        item?.reference === reference &&
        (isRemoval || isSameDuration(item.contract?.duration, contractLength)),
    );
  return !!response && modifications.every((product) => isListed(product) !== isRemoval);
}

export const monthlyBasketItemContainsFreeTrial = (item: MonthlyItemFragment | null) =>
  !!item?.offers?.some((offer) => offer?.reference?.toLowerCase().includes('free_trial'));

export const basketContainsFreeTrial = (response: BasketResponse) =>
  listBasketItems(response).monthly.some(monthlyBasketItemContainsFreeTrial);

type Item = { reference: string | null } | null;

const listRemoved = <Existing extends Item>(
  before: readonly Existing[],
  after: readonly Item[],
) => ({
  items: before.filter(
    (item) => item && !after.some((other) => other?.reference === item.reference),
  ),
});

/** Returns the removed items in the format of a basket response. */
export function getRemovedBasketData(previous: BasketResponse, next: BasketResponse) {
  const before = listBasketItems(previous);
  const after = listBasketItems(next);
  const monthlyItems = listRemoved(before.monthly, after.monthly);
  const oneOffItems = listRemoved(before.oneOff, after.oneOff);
  return { sales: { basket: { monthlyItems, oneOffItems } } };
}
