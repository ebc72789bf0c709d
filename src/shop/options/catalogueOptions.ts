import { BasketActionEnum, CatalogueProductSpecialisation, SalesAction } from 'core/gateway/schema';
import type { ProductsFieldsFragment } from 'core/operations/portfolio/catalogue.generated';
import type { BasketAnswer } from '../basket/readBasket';
import type { BasketChange } from '../basket/useUpdateBasket';

/** One way to take a product: the catalogue has an entry for each contract length or offer. */
export type CatalogueOption = NonNullable<ProductsFieldsFragment['products']>[number];

export type Options = readonly CatalogueOption[];

/** All that the gateway tells options apart by. Empty without a contract. */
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

export const isMeant = (option: CatalogueOption, { modifications }: BasketChange) =>
  modifications.some(
    ({ contractLength }) => (contractLength ?? '') === getContractDuration(option),
  );

export const isStillToAdd = (options: Options, change: BasketChange) =>
  !options.some((option) => option.owned || (option.inBasket && isMeant(option, change)));

/** The options as the next catalogue will have them, once a change is confirmed. */
export const markChange = (options: Options, change: BasketChange) =>
  options.map((option) => ({
    ...option,
    inBasket: change.basketAction !== BasketActionEnum.Remove && isMeant(option, change),
  }));

/** The options as the basket has them. An answer without its list does not say that it is empty. */
export function markBasket(options: Options, basket: BasketAnswer) {
  const items = basket?.sales?.basket?.monthlyItems?.items;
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
