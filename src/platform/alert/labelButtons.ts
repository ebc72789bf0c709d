import type { AlertButton } from './port';

/**
 * Adds the texts that editors left empty. An iPhone leaves out the last button if it has no text, and
 * the customer could then never agree.
 */
export const labelButtons = (buttons?: readonly AlertButton[]) =>
  buttons?.map((button) => ({
    ...button,
    text: button.text || (button.style === 'cancel' ? 'Cancel' : 'OK'),
  }));
