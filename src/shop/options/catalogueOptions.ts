import { BasketActionEnum, CatalogueProductSpecialisation, SalesAction } from 'core/gateway/schema';
import type { ProductsFieldsFragment } from 'core/operations/portfolio/catalogue.generated';
import { type BasketAnswer, listBasketItems } from '../basket/readBasket';
import type { BasketChange } from '../basket/useUpdateBasket';

/** One way to take a product: the catalogue has an entry for each contract length or offer. */
export type CatalogueOption = NonNullable<ProductsFieldsFragment['products']>[number];

type Options = readonly CatalogueOption[];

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

/** The options as the next catalogue will have them, once a change is confirmed. */
export const markChange = (options: Options, { basketAction, modifications }: BasketChange) =>
  options.map((option) => ({
    ...option,
    inBasket:
      basketAction !== BasketActionEnum.Remove &&
      modifications.some(
        ({ contractLength }) => (contractLength ?? '') === getContractDuration(option),
      ),
  }));

/** The options as the basket has them, for when no catalogue comes. */
export const markBasket = (options: Options, basket: BasketAnswer) =>
  options.map((option) => ({
    ...option,
    inBasket: listBasketItems(basket).monthly.some(
      (item) =>
        item?.reference === option.reference &&
        item.action === SalesAction.Provide &&
        getContractDuration(item) === getContractDuration(option),
    ),
  }));
