import { getDurationInMonths } from 'helpers/getDurationInMonths';
import { capitalizeString } from 'helpers/text';
import { isDefined } from 'helpers/values';

/** Any field can be missing in the gateway's response. */
type Sparse<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
type Cost = Sparse<{ price: Sparse<{ main: number }> }>;

type BasketItem = Sparse<{
  reference: string;
  action: string;
  offers: readonly (Sparse<{ code: string; reference: string }> | null)[];
  broadbandTechnology: string;
  device: Sparse<{ colour: Sparse<{ value: string }> }>;
  cost: Sparse<{ oneOff: Cost; recurring: Cost }>;
  contract: Sparse<{ duration: string }>;
}>;
type Items = Sparse<{ items: readonly (BasketItem | null)[] }>;

/** The part of the basket query's response that analytics uses. */
export type BasketSummary = Sparse<{
  sales: Sparse<{ basket: Sparse<{ oneOffItems: Items; monthlyItems: Items }> }>;
}>;

const describeItem = (item: BasketItem) => ({
  broadbandTechnology: capitalizeString(item.broadbandTechnology ?? ''),
  colour: capitalizeString(item.device?.colour?.value ?? ''),
  sku: item.reference ?? '',
  quantity: 1,
  provisioningAction: item.action ?? '',
});

const describeOneOffItem = (item: BasketItem) => ({
  ...describeItem(item),
  contractDuration: 0,
  contractPaymentPlan: 'One off upfront',
  priceInitial: item.cost?.oneOff?.price?.main ?? 0,
  priceRecurring: 0,
  offers: (item.offers ?? []).map((offer) => ({
    code: offer?.code ?? '',
    description: offer?.reference ?? '',
  })),
});

const describeMonthlyItem = (item: BasketItem) => ({
  ...describeItem(item),
  contractDuration: getDurationInMonths(item.contract?.duration),
  contractPaymentPlan: 'Monthly',
  priceInitial: 0,
  priceRecurring: item.cost?.recurring?.price?.main ?? 0,
  offers: (item.offers ?? []).map((offer) => ({ code: offer?.reference ?? '', description: '' })),
});

const listItems = (group?: Items | null) => (group?.items ?? []).filter(isDefined);

export function getDigitalProductDetails(basketSummary?: BasketSummary) {
  const basket = basketSummary?.sales?.basket;
  return [
    ...listItems(basket?.oneOffItems).map(describeOneOffItem),
    ...listItems(basket?.monthlyItems).map(describeMonthlyItem),
  ];
}
