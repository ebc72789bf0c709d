import { BasketActionEnum, type ProductInput } from 'core/gateway/schema';
import type { MonthlyItemFragment, OneOffItemFragment } from 'core/operations/basket.generated';
import { BASKET_CONTEXT_KEY, EVENTS_CONTEXT_KEY, events } from 'helpers/analyticsKeys/basket';
import {
  type BasketResponse,
  listBasketItems,
  monthlyBasketItemContainsFreeTrial,
} from './readBasket';

// Format of a product in analytics: "category;product;quantity;price;events;variables".

function formatMonthlyProduct(item: MonthlyItemFragment | null) {
  if (!item) return '';
  const { reference, cost, contract, action } = item;
  const kind = monthlyBasketItemContainsFreeTrial(item) ? 'FREE_TRIAL' : 'monthly';
  const variables = `eVar26=${kind}|eVar48=${contract?.duration ?? 'null'}|eVar84=${action ?? ''}`;
  return ['', reference, 1, cost?.recurring?.price?.main, '', variables].join(';');
}

function formatOneOffProduct(item: OneOffItemFragment | null) {
  if (!item) return '';
  const { reference, cost, action } = item;
  const variables = `eVar26=oneoff_upfront|eVar48=null|eVar84=${action ?? ''}`;
  return ['', reference, 1, cost?.oneOff?.price?.main, '', variables].join(';');
}

export function transformBasketDataToAdobe(response: BasketResponse) {
  const { monthly, oneOff } = listBasketItems(response);
  return [...monthly.map(formatMonthlyProduct), ...oneOff.map(formatOneOffProduct)].join(',');
}

/**
 * Returns the analytics event for a basket. Undefined for an empty basket that has never had an
 * item.
 */
export function getEventType(productsString: string, quoteCreated: boolean) {
  if (quoteCreated) return 'quote_update';
  return productsString ? 'quote_create' : undefined;
}

function formatModificationString({ reference, contractLength, action }: ProductInput) {
  const variables = [contractLength && `eVar48=${contractLength}`, action && `eVar84=${action}`];
  return `;${reference};1;;${variables.filter(Boolean).join('|')}`;
}

export const resolveModifyBasketTrackingData = (
  basketAction: BasketActionEnum,
  modifications: readonly ProductInput[],
) => ({
  [BASKET_CONTEXT_KEY]: modifications.map(formatModificationString).join(','),
  [EVENTS_CONTEXT_KEY]: basketAction === BasketActionEnum.Remove ? events.remove : events.add,
});
