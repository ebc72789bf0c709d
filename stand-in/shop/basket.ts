import type { SalesBasketFilter, SalesBasketItem } from 'core/gateway/schema';
import { inDays } from '../personas/dates';
import type { Persona } from '../personas/persona';
import { contract, partnerApp, rolling, satelliteTv, streamingTv } from '../personas/products';
import { money } from '../site/money';
import {
  canAddTvProducts,
  contractLengthOf,
  describeOffer,
  listOffers,
  type Offer,
  toDays,
} from './offers';
import { openSalesSession } from './salesSession';

/** Leaves out products that the customer has since bought elsewhere. */
export const readBasket = (customer: Persona) =>
  openSalesSession(customer).basket.filter(
    ({ reference }) => listOffers(customer, reference).length > 0,
  );

export const isSameOption = (one: Offer, other: Offer) =>
  one.reference === other.reference && one.months === other.months;

/**
 * Adds an option of a product to the basket, and removes a different option of the same product.
 * Adding the same option again puts it into the basket twice. Returns false if the customer
 * cannot buy the option.
 */
export function addToBasket(customer: Persona, reference: string, contractLength?: string | null) {
  const offer = listOffers(customer, reference).find(
    (option) => contractLengthOf(option) === (contractLength ?? ''),
  );
  if (!offer || !canAddTvProducts(customer)) return false;
  const kept = readBasket(customer).filter(
    (line) => line.reference !== reference || isSameOption(line, offer),
  );
  openSalesSession(customer).basket = [...kept, offer];
  return true;
}

export function removeFromBasket(customer: Persona, reference: string) {
  const kept = readBasket(customer).filter((line) => line.reference !== reference);
  openSalesSession(customer).basket = kept;
  return true;
}

export const addUpBasket = (basket: readonly Offer[], charge: 'monthly' | 'oneOff') =>
  basket.reduce((sum, line) => sum + (line[charge] ?? 0), 0);

export function listBasketItems(customer: Persona, filter?: SalesBasketFilter | null) {
  const isMonthly = filter?.paymentType?.includes('MONTHLY') ?? true;
  return readBasket(customer)
    .filter(({ oneOff }) => isMonthly || oneOff)
    .map((line): SalesBasketItem => {
      const offer = line.trialDays ? 'FREE_TRIAL' : line.discount && 'DISCOUNT';
      return {
        ...describeOffer(line, customer),
        action: 'PROVIDE',
        offers: offer ? [{ code: offer, reference: `${line.reference}_${offer}` }] : [],
      };
    });
}

function toHolding({ reference, product, monthly, months, discount }: Offer, customer: Persona) {
  const onPlatform = product.streamed?.includes(reference) ? streamingTv : satelliteTv;
  return (product.app ? partnerApp : onPlatform)(reference, product.name, {
    price: money(monthly / 100, customer),
    contract: months ? contract(months, toDays(months)) : rolling,
    offerTimeline: [discount ?? []].flat().map(({ from, months }) => ({
      amount: (from - monthly) / 100,
      startDate: inDays(0),
      endDate: inDays(toDays(months)),
    })),
    thirdPartyActivationStatus: product.app && 'AWAITING_ACTIVATION',
  });
}

/** Gives the customer the products in the basket. Returns false if the basket is empty. */
export function placeOrder(customer: Persona) {
  const basket = readBasket(customer);
  const { portfolio } = customer.me;
  const kept = (portfolio?.products ?? []).filter(
    ({ reference }) => !basket.some(({ product }) => product.replaces?.test(reference ?? '')),
  );
  const bought = basket.map((line) => toHolding(line, customer));
  customer.me.portfolio = { ...portfolio, products: [...kept, ...bought] };
  openSalesSession(customer).basket = [];
  return basket.length > 0;
}
