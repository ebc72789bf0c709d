import { KovaRemoteConfig } from 'config/remote';
import type { Logger } from 'core/logger/useLogger';
import { convertErrorToString } from 'helpers/describeFailure';
import { EventAction } from 'helpers/events';
import { isRecord } from 'helpers/values';
import { buildSettings } from 'platform/buildSettings';
import { device } from 'platform/device';
import { survey } from 'platform/survey';
import type { Consumer, Fields } from '../dataLayer/consumer';
import { createSurveyCallbacks, type SurveyContext } from './createSurveyCallbacks';
import { handleMedalliaLogging } from './vendorLogging';

/** Runs the survey service while the customer consents, and reports the current screen to it. */
export function createMedalliaConsumer(logger: Logger, getConsent: () => boolean): Consumer {
  const isEnabled = KovaRemoteConfig.FEATURE_FLAG_ENABLE_MEDALLIA;
  const token =
    buildSettings[device.os === 'ios' ? 'MEDALLIA_IOS_TOKEN' : 'MEDALLIA_ANDROID_TOKEN'];
  const context: SurveyContext = { currentLocation: '', trackingData: {} };
  let hubName = '';
  let previousConsent: boolean | undefined;
  // The latest session context. If it were not updated, the next customer's surveys would be logged
  // with the previous customer's id.
  let session: Fields = {};

  const logFailure = (tag: string) => (failure: unknown) => {
    if (!isRecord(failure) || !failure.message) return;
    handleMedalliaLogging('ERROR', convertErrorToString(failure), tag, session, logger);
  };

  const callbacks = createSurveyCallbacks(context, (data, tag) =>
    handleMedalliaLogging('SUCCESS', data, tag, session, logger),
  );

  async function start() {
    survey.undoStop();
    await survey.start(token ?? '');
    // The customer may have withdrawn their consent while the service was starting.
    if (getConsent()) survey.setCallbacks(callbacks);
    else survey.stop(true);
  }

  function handleConsentChange(sessionContext: Fields) {
    session = sessionContext;
    const consent = getConsent();
    if (consent === previousConsent) return;
    previousConsent = consent;
    if (isEnabled && consent) start().catch(logFailure('init-medallia'));
    else survey.stop(true);
  }

  return {
    initialiseConsumer: handleConsentChange,
    handleSessionContextUpdate: ({ sessionContext }) => handleConsentChange(sessionContext),

    handleEvent({ action, location, sessionContext, metaData }) {
      context.trackingData = isRecord(metaData?.trackingData) ? metaData.trackingData : {};
      if (action === EventAction.HUB_NAVIGATE) hubName = location;
      else if (action !== EventAction.SCREEN_NAVIGATE) return;

      context.currentLocation = location;
      survey.setCustomParameters({
        customerId: sessionContext.customerTrackingId ?? '',
        screenName: `zuviz3:${hubName}:${location}`,
        loginType: context.trackingData.loginType ?? 'logged_in',
        environment: context.trackingData.environment ?? buildSettings.ORVO_CONTENT_KOVA_V2_ENV,
      });
    },

    terminateConsumer: () => void survey.closeEngagement().catch(logFailure('terminate-medallia')),
  };
}
