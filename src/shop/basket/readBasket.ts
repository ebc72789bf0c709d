import type { FetchBasketQuery, MonthlyItemFragment } from 'core/operations/basket.generated';

export type BasketAnswer = FetchBasketQuery | null | undefined;

/** An entry of either list may be null. */
export function listBasketItems(answer: BasketAnswer) {
  const basket = answer?.sales?.basket;
  return { monthly: basket?.monthlyItems?.items ?? [], oneOff: basket?.oneOffItems?.items ?? [] };
}

export function getIsBasketPopulated(answer: BasketAnswer) {
  const { monthly, oneOff } = listBasketItems(answer);
  return monthly.length + oneOff.length > 0;
}

export const monthlyBasketItemContainsFreeTrial = (item: MonthlyItemFragment | null) =>
  !!item?.offers?.some((offer) => offer?.reference?.toLowerCase().includes('free_trial'));

export const basketContainsFreeTrial = (answer: BasketAnswer) =>
  listBasketItems(answer).monthly.some(monthlyBasketItemContainsFreeTrial);

type Item = { reference: string | null } | null;

const listGone = <Held extends Item>(before: readonly Held[], after: readonly Item[]) => ({
  items: before.filter((item) => item && !after.some((kept) => kept?.reference === item.reference)),
});

/** What has left the basket, in the shape of a basket. */
export function getRemovedBasketData(previous: BasketAnswer, next: BasketAnswer) {
  const before = listBasketItems(previous);
  const after = listBasketItems(next);
  const monthlyItems = listGone(before.monthly, after.monthly);
  const oneOffItems = listGone(before.oneOff, after.oneOff);
  return { sales: { basket: { monthlyItems, oneOffItems } } };
}
