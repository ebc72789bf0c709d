import { errors } from 'config/copy/homeWifi/errors';
import { offerSignIn } from 'core/session/endedSession';
import { showAlert } from 'platform/alert';

/** Shows an alert that a change could not be saved. */
export function mutationErrorAlertDialog() {
  if (offerSignIn()) return;
  const { heading, body, cta } = errors.mutationAlert;
  showAlert(heading, body, [{ text: cta }]);
}
