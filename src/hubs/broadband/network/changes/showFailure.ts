import { errors } from 'config/copy/homeWifi/errors';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { showAlert } from 'platform/alert';
import { OutdatedChange } from './steps';

/** Shows why the change failed if that is known, and the standard error alert otherwise. */
export function showFailure(error: unknown) {
  const { heading, cta } = errors.mutationAlert;
  if (error instanceof OutdatedChange && error.explanation) {
    showAlert(heading, error.explanation, [{ text: cta }]);
  } else mutationErrorAlertDialog();
}
