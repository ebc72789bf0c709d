import type { ComponentProps } from 'react';
import { UpdateBasketButton } from '../basket/UpdateBasketButton';
import type { BasketHandlers } from '../basket/useUpdateBasket';
import type { CatalogueOption } from './catalogueOptions';
import { decideButton } from './decideButton';
import type { OptionTexts } from './texts/useProductOptionCmsData';

/** Props shared by the views for one option and for several. */
export type ForSale = {
  reference: string;
  options: readonly CatalogueOption[];
  texts: OptionTexts;
  handlers: BasketHandlers;
};

type Props = ForSale &
  Pick<ComponentProps<typeof UpdateBasketButton>, 'onPress'> & { selection?: CatalogueOption };

export function OptionButton({ texts, handlers, onPress, ...input }: Props) {
  const { state, ...button } = decideButton(input);
  return (
    <UpdateBasketButton
      {...button}
      {...handlers}
      text={texts.getCtaText(state)}
      onPress={onPress}
    />
  );
}
