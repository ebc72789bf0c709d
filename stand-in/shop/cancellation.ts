import type { CustomerPortfolioProduct as Product } from 'core/gateway/schema';
import { inDays } from '../personas/dates';
import { findProduct } from './range';

/** What the shop sells on top of a package, the customer may give up again. */
export function isExtra({ reference, groups }: Product) {
  const product = findProduct(reference ?? '');
  return !!product && !product.replaces && !groups?.includes('BUNDLED_RATE');
}

/** Notice is a month, and a minimum term runs to its end. */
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
