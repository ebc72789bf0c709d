import { components } from 'config/copy/components';

/** An update that was stopped before it was sent. The message is shown to the customer. */
export class UpdateNotSent extends Error {
  constructor(message: string = components.productOptionsSelection.updateBasketButton.error) {
    super(message);
  }
}
