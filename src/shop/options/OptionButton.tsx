import type { ComponentProps } from 'react';
import { UpdateBasketButton } from '../basket/UpdateBasketButton';
import type { BasketUpdate } from '../basket/useUpdateBasket';
import type { CatalogueOption } from './catalogueOptions';
import { decideButton } from './decideButton';
import type { OptionTexts } from './texts/useProductOptionCmsData';

/** Props shared by the views for one option and for several. */
export type ForSale = {
  reference: string;
  options: readonly CatalogueOption[];
  texts: OptionTexts;
  update: BasketUpdate;
};

type Props = ForSale &
  Pick<ComponentProps<typeof UpdateBasketButton>, 'onPress'> & { selection?: CatalogueOption };

export function OptionButton({ texts, update, onPress, ...input }: Props) {
  const { state, ...button } = decideButton(input);
  return (
    <UpdateBasketButton
      {...button}
      update={update}
      text={texts.getCtaText(state)}
      onPress={onPress}
    />
  );
}
