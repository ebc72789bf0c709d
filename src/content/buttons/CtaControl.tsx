import { Button, type ButtonProps } from 'design/buttons';
import { SpinnerOverlayButton } from 'design/spinners/SpinnerOverlayButton';
import { ProductSettingsTile, UtilityTile } from 'design/tiles';
import type { ComponentProps } from 'react';

type Given = {
  text: string;
  activeText: string;
  imageUrl?: string;
  testID: string;
  onPress(): void;
};

type Own<Props> = Omit<Props, keyof Given | 'title' | 'image' | 'iconUrl' | 'children'>;

/** The control that draws a call to action, with the properties that are the screen's to choose. */
export type ControlLook =
  | (Own<ButtonProps> & { component?: 'button' })
  | (Own<Partial<ComponentProps<typeof SpinnerOverlayButton>>> & { component: 'spinner' })
  | (Own<ComponentProps<typeof ProductSettingsTile>> & { component: 'productSettingsTile' })
  | (Own<ComponentProps<typeof UtilityTile>> & { component: 'utilityTile' });

export function CtaControl({
  look,
  text,
  activeText,
  imageUrl,
  ...given
}: Given & { look: ControlLook }) {
  switch (look.component) {
    case undefined:
    case 'button':
      return <Button {...withoutName(look)} {...given} text={text} />;
    case 'spinner':
      return (
        <SpinnerOverlayButton
          {...withoutName(look)}
          {...given}
          text={text}
          activeText={activeText}
          isActive={!!look.isActive}
        />
      );
    case 'productSettingsTile':
      return (
        <ProductSettingsTile
          {...withoutName(look)}
          {...given}
          title={text}
          image={{ uri: imageUrl ?? '' }}
        />
      );
    case 'utilityTile':
      return <UtilityTile {...withoutName(look)} {...given} title={text} iconUrl={imageUrl} />;
  }
}

const withoutName = <Look extends ControlLook>({ component: _, ...props }: Look) => props;
