import { type ContentState, ContentStates } from 'content/queries/contentStates';
import { BasketActionEnum, SalesAction } from 'core/gateway/schema';
import { elements } from 'helpers/analyticsKeys';
import { type CatalogueOption, getContractDuration } from './catalogueOptions';

type Facts = {
  reference: string;
  options: readonly CatalogueOption[];
  /** A product's only option needs no choosing. */
  selection?: CatalogueOption;
};

const adds = {
  type: 'primary',
  basketAction: BasketActionEnum.Add,
  analyticsElement: elements.addToBasket,
} as const;

const removes = {
  type: 'secondary',
  basketAction: BasketActionEnum.Remove,
  analyticsElement: elements.removeFromBasket,
} as const;

/** What the button says, sends and reports. Its words are those that editors wrote for `state`. */
export function decideButton({ reference, options, selection }: Facts) {
  const button = (does: typeof adds | typeof removes, state: ContentState, length?: string) => ({
    ...does,
    state,
    disabled: false,
    modifications: [
      {
        reference,
        action: SalesAction.Provide,
        ...(length !== undefined && { contractLength: length }),
      },
    ],
  });

  const [only, ...others] = options;
  if (only && others.length === 0) {
    const length = only.contract?.duration ?? undefined;
    return only.inBasket
      ? button(removes, ContentStates.ADDING, length)
      : button(adds, ContentStates.NOT_OWNED, length);
  }

  if (!selection)
    return { ...button(adds, ContentStates.OPTIONS_NOT_OWNED_SELECTED), disabled: true };

  const length = getContractDuration(selection);
  const inBasket = options.filter((option) => option.inBasket).map(getContractDuration);
  if (inBasket.includes(length)) return button(removes, ContentStates.OPTIONS_ADDING);
  return inBasket.length > 0
    ? button(adds, ContentStates.OPTIONS_ADDING_UPDATE, length)
    : button(adds, ContentStates.OPTIONS_NOT_OWNED_SELECTED, length);
}
