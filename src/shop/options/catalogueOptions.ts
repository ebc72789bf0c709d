import { CatalogueProductSpecialisation, SalesAction } from 'core/gateway/schema';
import type { ProductsFieldsFragment } from 'core/operations/portfolio/catalogue.generated';
import type { BasketChange, BasketResponse } from '../basket/readBasket';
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
 * Marks the options that are in the basket, with the price that the basket charges. It can differ
 * from the current offer.
 */
export function markBasket(options: Options, basket: BasketResponse): Options {
  const items = basket?.sales?.basket?.monthlyItems?.items;
  if (!items) return options;
  return options.map((option) => {
    const item = items.find(
      (one) =>
        one?.reference === option.reference &&
        one.action === SalesAction.Provide &&
        getContractDuration(one) === getContractDuration(option),
    );
    const { cost } = option;
    const price = item?.cost?.recurring?.price;
    const isSamePrice =
      !price || resolvePriceString(price) === resolvePriceString(cost?.recurring?.price);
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
