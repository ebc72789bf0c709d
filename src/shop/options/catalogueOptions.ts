import { CatalogueProductSpecialisation, SalesAction } from 'core/gateway/schema';
import type { MonthlyItemFragment } from 'core/operations/basket.generated';
import type { ProductsFieldsFragment } from 'core/operations/portfolio/catalogue.generated';
import {
  type BasketChange,
  type BasketResponse,
  isSameDuration,
  listBasketItems,
  monthlyBasketItemContainsFreeTrial,
} from '../basket/readBasket';
import { resolvePriceString } from '../prices/priceTexts';

/** A catalogue entry. A product has one for each contract length or offer. */
export type CatalogueOption = NonNullable<ProductsFieldsFragment['products']>[number];

export type Options = readonly CatalogueOption[];

/** Identifies an option of a product in basket updates. Empty for an option without a contract. */
export const getContractDuration = ({
  contract,
}: {
  contract: { duration: string | null } | null;
}) => contract?.duration ?? '';

export const isFreeTrial = ({ specialisations }: CatalogueOption) =>
  !!specialisations?.includes(CatalogueProductSpecialisation.FreeTrial);

export const getOptionKey = (option: CatalogueOption) =>
  `${option.reference}-${getContractDuration(option)}${isFreeTrial(option) ? '-FREE-TRIAL' : ''}`;

export const getOwnedProduct = (options: Options = []) => options.find(({ owned }) => owned);
export const getFreeTrialOffer = (options: Options = []) => options.find(isFreeTrial);

export const matchesChange = (option: CatalogueOption, { modifications }: BasketChange) =>
  modifications.some(
    ({ contractLength }) => (contractLength ?? '') === getContractDuration(option),
  );

/**
 * True if the option that the change adds is certainly not in the basket, although the basket does not
 * list it. An item without a reference could be any product, and one without a contract any option of
 * its product. The catalogue can rule this out, unless an error may have hidden the product.
 */
export function isSafeToAdd(options: Options, basket: BasketResponse, change: BasketChange) {
  const isChanged = (reference: string) =>
    change.modifications.some((product) => product.reference === reference);
  const isClear = basket?.sales?.basket?.monthlyItems?.items?.every(
    (item) => item?.reference && (getContractDuration(item) || !isChanged(item.reference)),
  );
  const added = options.filter((option) => matchesChange(option, change));
  const isRuledOut = added.every(({ inBasket }) => inBasket === false);
  return isClear || (!!basket && !basket.isPartial && isRuledOut);
}

/**
 * Returns the options that the basket item may be. A free trial can have the same contract as an
 * ordinary option.
 */
function findOptions(options: Options, item: MonthlyItemFragment) {
  const alike = options.filter(
    (option) =>
      option.reference === item.reference &&
      isSameDuration(option.contract?.duration, item.contract?.duration),
  );
  // The basket may not name the contract, or not as a duration.
  if (alike.length === 0)
    return options.filter((option) => option.reference === item.reference && option.inBasket);
  const isTrial = monthlyBasketItemContainsFreeTrial(item);
  const exact = alike.filter((option) => isFreeTrial(option) === isTrial);
  return exact.length > 0 ? exact : alike;
}

/**
 * Marks the options that are in the basket, with the price that the basket charges. It can differ
 * from the current offer.
 */
export function markBasket(options: Options, basket: BasketResponse): Options {
  if (!basket) return options;
  const { monthly } = listBasketItems(basket);
  return options.map((option) => {
    const item = monthly.find(
      (one) =>
        one && one.action !== SalesAction.Cease && findOptions(options, one).includes(option),
    );
    const { cost } = option;
    const price = item?.cost?.recurring?.price;
    const charged = resolvePriceString(price);
    // A free trial costs nothing yet, but its description also contains the price after it.
    const isFreeForNow = isFreeTrial(option) && charged === '0';
    const isSamePrice =
      !price || isFreeForNow || charged === resolvePriceString(cost?.recurring?.price);
    return {
      ...option,
      inBasket: !!item,
      ...(!isSamePrice && {
        cost: cost && { ...cost, recurring: { price, undiscountedPrice: null } },
        offerTimeline: null,
      }),
    };
  });
}
