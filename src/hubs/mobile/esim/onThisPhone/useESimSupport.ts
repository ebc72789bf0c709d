import { eSim } from 'config/copy/eSim';
import { logMessages } from 'config/copy/logMessages';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { showToast } from 'design/toast';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { eSimInstaller } from 'platform/esim';

const messages = logMessages.eSimInstallation;

/**
 * Returns a function that checks whether the phone supports eSIMs. If it does not, or if the check
 * fails, shows a toast.
 */
export function useESimSupport() {
  const { emitEvent } = useDataLayer();
  const location = useLocationName(ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN);

  function reportProblem(toast: string, facts: { message: string; error?: unknown }) {
    emitEvent(EventError.APP_ERROR, location, facts);
    showToast(toast);
    return false;
  }

  return async function checkSupport() {
    try {
      if (await eSimInstaller.isESimSupported()) return true;
      return reportProblem(eSim.deviceUnsupported, { message: messages.deviceUnsupported });
    } catch (failure) {
      return reportProblem(eSim.toast.error, {
        message: messages.failure,
        error: describeFailure(failure),
      });
    }
  };
}
