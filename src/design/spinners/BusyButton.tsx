import { Button, type ButtonProps } from 'design/buttons';
import { ButtonSpinner } from './ButtonSpinner';

type Props = Omit<ButtonProps, 'accessibilityState' | 'postTextComponent'> & { isBusy: boolean };

/** Renders a button with a spinner while its action runs. The rest of the screen stays usable. */
export const BusyButton = ({ isBusy, type = 'primary', ...button }: Props) => (
  <Button
    {...button}
    type={type}
    accessibilityState={{ busy: isBusy }}
    postTextComponent={
      isBusy && <ButtonSpinner isOnBlue={type === 'primary'} testID="busy-spinner" />
    }
  />
);
