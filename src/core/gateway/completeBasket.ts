import { completeResponse, type FieldErrors } from './completeResponse';
import { isNotFound } from './failures';

/** `isPartial` is true if an error may have hidden a monthly item. A null then proves nothing. */
export type BasketData<Data> = Data & { isPartial?: boolean };

const getField = (error: FieldErrors[number]) => error?.path?.join('.') ?? '';

/** True if the customer has no basket yet. A product that was not found may still be in the basket. */
const isMissingBasket = (error: FieldErrors[number]) =>
  isNotFound(error) && getField(error) === 'sales.basket';

/** The fields whose errors hide neither a monthly product nor its contract. */
const harmless =
  /^sales\.basket\.(oneOffItems|status|monthlyItems\.items\.\d+\.(name|offers|device|cost))\b/;

/** Returns the basket of a response with errors, or undefined if its monthly items are unknown. */
export function completeBasket<Data>(
  document: string,
  partial: Data,
  errors: FieldErrors,
): BasketData<Data> | undefined {
  const gaps = errors.filter((error) => !isMissingBasket(error));
  const data = completeResponse(document, partial, gaps, undefined);
  return data && { ...data, isPartial: !gaps.every((gap) => harmless.test(getField(gap))) };
}
