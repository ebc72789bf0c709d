import { inDays } from '../personas/dates';
import type { Persona } from '../personas/persona';
import { findProduct, type Option, range, type TvProduct } from './range';

/** One option of a product, with the product's code for this customer's country and TV platform. */
export type Offer = Option & { reference: string; product: TvProduct };

const isIrish = ({ locale }: Persona) => locale === 'en-IE';

export const findHolding = ({ me }: Persona, code: string) =>
  me.portfolio?.products?.find(
    ({ reference, status }) => reference === code && status !== 'CEASED',
  );

/**
 * Returns the codes of all products that are sold in the customer's country for one TV platform.
 */
export const listCodes = (customer: Persona, isStreamed = !!customer.me.portfolio?.zelt) =>
  range.flatMap(
    ({ app, streamed, satellite }) =>
      (app ?? (isStreamed ? streamed : satellite))?.[isIrish(customer) ? 1 : 0] ?? [],
  );

/** Without television, the catalogue lists the TV products, but they cannot be added. */
export const canAddTvProducts = ({ me: { portfolio } }: Persona) =>
  !!(portfolio?.tv || portfolio?.zelt);

/**
 * Returns the options of a product that are on sale. There are none if the customer already has the
 * product, or if the product is for a different TV platform.
 */
export function listOffers(customer: Persona, reference: string): Offer[] {
  const product = findProduct(reference);
  const isForTheirTv = listCodes(customer).includes(reference);
  if (!product || !isForTheirTv || findHolding(customer, reference)) return [];
  const options = (isIrish(customer) && product.irishOptions) || product.options;
  return options.map((option) => ({ ...option, reference, product }));
}

export const contractLengthOf = ({ months }: Option) => (months ? `P${months}M` : '');

const toPrice = (hundredths: number) => ({
  main: Math.floor(hundredths / 100),
  fractional: hundredths % 100,
  negative: false,
});

/** The fields that a catalogue entry and a basket item have in common. */
export const describeOffer = (offer: Offer, customer: Persona) => ({
  name: offer.product.name,
  reference: offer.reference,
  contract: offer.months ? { duration: contractLengthOf(offer) } : null,
  cost: {
    currency: isIrish(customer) ? ('EUR' as const) : ('GBP' as const),
    recurring: {
      price: toPrice(offer.monthly),
      undiscountedPrice: offer.discount && toPrice(offer.discount.from),
    },
    oneOff: offer.oneOff ? { price: toPrice(offer.oneOff) } : null,
  },
});

export const toDays = (months: number) => Math.round((months * 365) / 12);

/** Returns the periods of an offer: first the free trial, then the months at the offer's price. */
export function describeTimeline({ trialDays = 0, discount, months, monthly }: Option) {
  const paidMonths = discount?.months ?? (trialDays && months);
  const period = (duration: string, days: number, price: number) => [
    { duration, endDate: inDays(days), price: toPrice(price) },
  ];
  return [
    ...(trialDays ? period(`P${trialDays}D`, trialDays, 0) : []),
    ...(paidMonths ? period(`P${paidMonths}M`, trialDays + toDays(paidMonths), monthly) : []),
  ];
}
