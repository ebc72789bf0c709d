import { BasketActionEnum, CatalogueProductSpecialisation, SalesAction } from 'core/gateway/schema';
import type { ProductsFieldsFragment } from 'core/operations/portfolio/catalogue.generated';
import type { BasketResponse } from '../basket/readBasket';
import type { BasketChange } from '../basket/useUpdateBasket';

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

export const isAlreadyAdded = (options: Options | undefined, change: BasketChange) =>
  !!options?.some((option) => option.owned || (option.inBasket && matchesChange(option, change)));

/** True if the options show that a basket update has been made. */
export const isUpdated = (options: Options, change: BasketChange) =>
  change.basketAction === BasketActionEnum.Remove
    ? !options.some(({ inBasket }) => inBasket)
    : isAlreadyAdded(options, change);

/** Applies a successful basket update to the options, before the catalogue is refetched. */
export const markChange = (options: Options, change: BasketChange) =>
  options.map((option) => ({
    ...option,
    inBasket: change.basketAction !== BasketActionEnum.Remove && matchesChange(option, change),
  }));

/** Updates the options from a basket response. Undefined if the response has no list of items. */
export function markBasket(options: Options, response: BasketResponse) {
  const items = response?.sales?.basket?.monthlyItems?.items;
  if (!items) return;
  return options.map((option) => ({
    ...option,
    inBasket: items.some(
      (item) =>
        item?.reference === option.reference &&
        item.action === SalesAction.Provide &&
        getContractDuration(item) === getContractDuration(option),
    ),
  }));
}
