import { Button, type ButtonProps } from 'design/buttons';
import { SpinnerOverlayButton } from 'design/spinners/SpinnerOverlayButton';
import { ProductSettingsTile, UtilityTile } from 'design/tiles';
import type { ComponentProps } from 'react';

type CommonProps = {
  text: string;
  activeText: string;
  imageUrl?: string;
  testID: string;
  onPress(): void;
};

type SpecificProps<Props> = Omit<
  Props,
  keyof CommonProps | 'title' | 'image' | 'iconUrl' | 'children'
>;

/**
 * The type of control to render for a button from the content service, and the props that the
 * screen can set.
 */
export type ControlProps =
  | (SpecificProps<ButtonProps> & { component?: 'button' })
  | (SpecificProps<Partial<ComponentProps<typeof SpinnerOverlayButton>>> & { component: 'spinner' })
  | (SpecificProps<ComponentProps<typeof ProductSettingsTile>> & {
      component: 'productSettingsTile';
    })
  | (SpecificProps<ComponentProps<typeof UtilityTile>> & { component: 'utilityTile' });

export function CtaControl({
  control,
  text,
  activeText,
  imageUrl,
  ...commonProps
}: CommonProps & { control: ControlProps }) {
  switch (control.component) {
    case undefined:
    case 'button':
      return <Button {...omitComponent(control)} {...commonProps} text={text} />;
    case 'spinner':
      return (
        <SpinnerOverlayButton
          {...omitComponent(control)}
          {...commonProps}
          text={text}
          activeText={activeText}
          isActive={!!control.isActive}
        />
      );
    case 'productSettingsTile':
      return (
        <ProductSettingsTile
          {...omitComponent(control)}
          {...commonProps}
          title={text}
          image={{ uri: imageUrl ?? '' }}
        />
      );
    case 'utilityTile':
      return (
        <UtilityTile {...omitComponent(control)} {...commonProps} title={text} iconUrl={imageUrl} />
      );
  }
}

const omitComponent = <Control extends ControlProps>({ component: _, ...props }: Control) => props;
