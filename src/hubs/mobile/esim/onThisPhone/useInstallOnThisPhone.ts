import { eSim } from 'config/copy/eSim';
import { logMessages } from 'config/copy/logMessages';
import { KovaRemoteConfig } from 'config/remote';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { showToast } from 'design/toast';
import { elements, sections } from 'helpers/analyticsKeys';
import { describeFailure } from 'helpers/describeFailure';
import { EventAction, EventError } from 'helpers/events';
import { ScreenNames } from 'helpers/screens';
import { interpolate } from 'helpers/templates';
import { showAlert } from 'platform/alert';
import { eSimInstaller } from 'platform/esim';
import { useRef, useState } from 'react';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useESimPlan } from '../flow/eSimPlans';
import { useESimNavigation } from '../flow/useESimNavigation';
import { useReadESim } from '../flow/useReadESim';
import { useRefetchSims } from '../flow/useRefetchSims';
import {
  esimProfileHasConfirmationCode,
  toInstallationCodes,
  withoutCodes,
} from './activationCodes';
import { canPassConfirmationCode } from './confirmationCode';
import {
  followInstallation,
  type InstallationFailure,
  type InstallationHandlers,
} from './followInstallation';

export type ESimProfile = {
  sid?: string;
  friendlyName?: string;
  smdpHostAddress?: string;
  matchingId?: string;
  activationCode?: string;
};

const messages = logMessages.eSimInstallation;
const { alert } = eSim.confirmationCode;

/**
 * Installs an eSIM profile on this phone, and reports the result to the customer, analytics and
 * logs.
 */
export function useInstallOnThisPhone(profile: ESimProfile, typedCode: string) {
  const { sid = '', friendlyName } = profile;
  const { closeFlow } = useESimNavigation();
  const { trackPress } = useAnalytics();
  const { emitEvent } = useDataLayer();
  const location = useLocationName(ScreenNames.ESIM_CONFIRMATION_CODE_SCREEN);
  const refetchSims = useRefetchSims();
  const plan = useESimPlan(sid);
  const readESim = useReadESim(plan);
  // The route's codes are missing if the eSIM was not ready yet, and outdated if it was replaced.
  const codes = plan.data ? toInstallationCodes(plan.data.availableSim) : profile;
  const { activationCode = '' } = codes;
  // The activation code also contains the address and the matching ID (GSMA SGP.22).
  const [, address = '', id = ''] = activationCode.split('$');
  const smdpHostAddress = codes.smdpHostAddress || address;
  const matchingId = codes.matchingId || id;
  const [isActive, setIsActive] = useState(false);
  // Ignores the second tap of a double tap, which can arrive before the overlay or the alert
  // appears.
  const hasStarted = useRef(false);

  function enableButton() {
    hasStarted.current = false;
    setIsActive(false);
  }

  const phone = eSimInstaller.getPhone();
  const canUseInAppConfirmation =
    canPassConfirmationCode(phone) &&
    !KovaRemoteConfig.FEATURE_FLAG_DISABLE_IN_APP_ESIM_CONFIRMATION_CODE;
  const confirmationCode = canUseInAppConfirmation ? typedCode : undefined;
  const isReady = phone?.os === 'android' ? activationCode : smdpHostAddress && matchingId;
  const hasConfirmationCode = esimProfileHasConfirmationCode(activationCode);

  const track = (element: string) => trackPress(sections.eSimInstallationCurrentDevice, element);
  const report = (action: string, message: string, more?: object) =>
    emitEvent(action, location, { message, ...more, canUseInAppConfirmation, hasConfirmationCode });

  function describe(failure: InstallationFailure = {}) {
    const described = describeFailure('error' in failure ? failure.error : failure);
    const codes = [activationCode, matchingId, confirmationCode];
    return { error: { ...described, message: withoutCodes(described.message, codes) } };
  }

  const handlers: InstallationHandlers = {
    onInstallationSuccess() {
      enableButton();
      const named = interpolate(eSim.toast.success, { friendlyName });
      showToast(named || eSim.toast.successWithoutName, { type: 'success' });
      track(elements.eSimInstallationSuccessful);
      report(EventAction.APP_EVENT, messages.success);
      closeFlow();
      refetchSims();
    },
    async onInstallationFailure(failure) {
      track(elements.eSimInstallationFailed);
      report(EventError.APP_ERROR, messages.failure, describe(failure));
      // Another device may have installed the eSIM. This phone may have too, if only the last
      // response was lost.
      const isStillOffered = await readESim();
      enableButton();
      if (!isStillOffered) return;
      showToast(eSim.toast.error);
      refetchSims();
    },
    onInstallationCancel() {
      track(elements.eSimInstallationCancelled);
      emitEvent(EventAction.APP_EVENT, location, { message: messages.cancel, hasConfirmationCode });
    },
    onAndroidResolvableError: (error) =>
      report(EventAction.APP_EVENT, messages.androidResolvableError, describe(error)),
  };

  function attempt(start: () => Promise<void>) {
    report(EventAction.APP_EVENT, messages.eSimInstallationAttempt);
    followInstallation(start, handlers);
  }

  /** Asks the customer to try again, and refetches the codes. */
  function refuse() {
    setIsActive(true);
    handlers.onInstallationFailure({ error: new Error('The eSIM is not ready yet') });
  }

  function installOnAndroid() {
    setIsActive(true);
    const switchAfterDownload = true;
    attempt(() =>
      eSimInstaller.downloadESimProfile(activationCode, switchAfterDownload, confirmationCode),
    );
  }

  function installOnIOS() {
    const section = sections.eSimInstallationLeavingKovaPopup;
    showAlert(alert.title, alert.body, [
      {
        text: alert.cancel,
        style: 'cancel',
        onPress() {
          enableButton();
          trackPress(section, elements.cancel);
        },
      },
      {
        text: alert.continue,
        onPress() {
          enableButton();
          attempt(() =>
            eSimInstaller.setupESim({ address: smdpHostAddress, matchingId, confirmationCode }),
          );
          trackPress(section, elements.continue);
        },
      },
    ]);
  }

  return {
    canUseInAppConfirmation,
    /**
     * True while the installation is running or the codes are refetched. On iOS, it stays false
     * during the installation, because the operating system's own screens cover the app.
     */
    isActive,
    install() {
      if (hasStarted.current) return;
      hasStarted.current = true;
      if (!isReady) refuse();
      else if (phone?.os === 'android') installOnAndroid();
      else installOnIOS();
    },
  };
}
