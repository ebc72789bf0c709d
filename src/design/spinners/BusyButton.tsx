import { Button, type ButtonProps } from 'design/buttons';
import { ButtonSpinner } from './ButtonSpinner';

type Props = Omit<ButtonProps, 'accessibilityState' | 'postTextComponent'> & { isBusy: boolean };

/** Spins while its action runs, and leaves the rest of the screen within reach. */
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
