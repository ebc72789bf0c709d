import type { CustomerPortfolioProduct as Product } from 'core/gateway/schema';
import { inDays } from '../personas/dates';
import { findProduct } from './range';

/**
 * True if the shop sells the product in addition to a package. Customers can cancel such products.
 */
export function isExtra({ reference, groups }: Product) {
  const product = findProduct(reference ?? '');
  return !!product && !product.replaces && !groups?.includes('BUNDLED_RATE');
}

/** Returns the last day after a cancellation: in 31 days, or at the end of the minimum term. */
export const findLastDay = ({ contract, viewingEndDate }: Product) =>
  viewingEndDate ?? [inDays(31), contract?.endDate ?? ''].sort().at(-1) ?? '';

export function cancelProduct(product: Product) {
  product.viewingEndDate = findLastDay(product);
  product.status = 'PENDING_CANCEL';
}

export function keepProduct(product: Product) {
  product.viewingEndDate = null;
  product.status = 'ACTIVE';
}
