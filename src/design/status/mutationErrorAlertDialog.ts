import { errors } from 'config/copy/homeWifi/errors';
import { showAlert } from 'platform/alert';

/** Tells the customer that a change has not gone through. */
export function mutationErrorAlertDialog() {
  const { heading, body, cta } = errors.mutationAlert;
  showAlert(heading, body, [{ text: cta }]);
}
