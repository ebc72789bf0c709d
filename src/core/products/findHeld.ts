import type { Product } from './Product';

/**
 * Of products of one kind, returns those that the customer uses or has ordered. One that they have given
 * notice on works until its last day, but one that has been replaced has the same status. So these count
 * only if there are no others.
 */
export function findHeld(products: readonly Product[]) {
  const lasting = products.filter(({ isActiveOrPreactive }) => isActiveOrPreactive);
  return lasting.length > 0 ? lasting : products.filter(({ isPendingCancel }) => isPendingCancel);
}

/** Like `findHeld`, but without products that the customer has ordered and does not use yet. */
export const findUsed = (products: readonly Product[]) =>
  findHeld(products.filter(({ isPreactive }) => !isPreactive));
