import { components } from 'config/copy/components';
import { type BasketChange, type BasketResponse, containsChange } from '../basket/readBasket';
import { UpdateNotSent } from '../basket/UpdateNotSent';
import { getOwnedProduct, matchesChange, type Options } from './catalogueOptions';
import { hasSamePrice } from './describeOption';

const texts = components.productOptionsSelection;

type Current = { catalogue: Promise<Options>; basket: Promise<BasketResponse> };

/** Rejects unless the product can still be added at the price shown. */
export async function checkBeforeAdding(
  change: BasketChange,
  shown: Options | undefined,
  current: Current,
) {
  const [options, basket] = await Promise.all([current.catalogue, current.basket]).catch(() => {
    throw new UpdateNotSent();
  });
  if (getOwnedProduct(options) || containsChange(basket, change)) throw new UpdateNotSent();
  if (!options.some((option) => matchesChange(option, change))) {
    throw new UpdateNotSent(texts.offerEnded);
  }
  if (!hasSamePrice(shown ?? [], options, change)) throw new UpdateNotSent(texts.newPrice);
}
