import { type ContentState, ContentStates } from 'content/queries/contentStates';
import { BasketActionEnum, SalesAction } from 'core/gateway/schema';
import { elements } from 'helpers/analyticsKeys';
import { type CatalogueOption, getContractDuration } from './catalogueOptions';

type Input = {
  reference: string;
  options: readonly CatalogueOption[];
  /** Not needed if the product has only one option. */
  selection?: CatalogueOption;
};

const addition = {
  type: 'primary',
  basketAction: BasketActionEnum.Add,
  analyticsElement: elements.addToBasket,
} as const;

const removal = {
  type: 'secondary',
  basketAction: BasketActionEnum.Remove,
  analyticsElement: elements.removeFromBasket,
} as const;

/**
 * Returns what the button sends and tracks. `state` is the key of the button's label in the
 * content.
 */
export function decideButton({ reference, options, selection }: Input) {
  const button = (
    action: typeof addition | typeof removal,
    state: ContentState,
    length?: string,
  ) => ({
    ...action,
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
      ? button(removal, ContentStates.ADDING, length)
      : button(addition, ContentStates.NOT_OWNED, length);
  }

  if (!selection)
    return { ...button(addition, ContentStates.OPTIONS_NOT_OWNED_SELECTED), disabled: true };

  const length = getContractDuration(selection);
  const inBasket = options.filter((option) => option.inBasket).map(getContractDuration);
  if (inBasket.includes(length)) return button(removal, ContentStates.OPTIONS_ADDING);
  return inBasket.length > 0
    ? button(addition, ContentStates.OPTIONS_ADDING_UPDATE, length)
    : button(addition, ContentStates.OPTIONS_NOT_OWNED_SELECTED, length);
}
