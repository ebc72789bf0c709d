import { KovaRemoteConfig } from 'config/remote';
import type { Logger } from 'core/logger/useLogger';
import { EventAction } from 'helpers/events';
import { isRecord } from 'helpers/values';
import { audience } from 'platform/audience';
import type { AudienceOptions, AudienceResult } from 'platform/audience/port';
import { buildSettings } from 'platform/buildSettings';
import { type Consumer, type Fields, isNavigation } from '../dataLayer/consumer';
import { REDACTED } from '../dataLayer/redact';
import {
  describePage,
  describePress,
  generateZeotapConsents,
  generateZeotapIdentities,
} from './audienceRecords';
import { handleZeotapLogging } from './vendorLogging';

const getOptions = (): AudienceOptions => ({
  android_write_key: buildSettings.ZEO_COLLECT_ANDROID_WRITE_KEY,
  ios_write_key: buildSettings.ZEO_COLLECT_IOS_WRITE_KEY,
  check_for_cmp: true,
  check_zeotap_vendor_consent: true,
  purposes_for_tracking: [1, 3, 4, 5, 6, 9, 10],
  use_consent: true,
});

/** Reports the customer's ids, consents, page views and presses to the audience service. */
export function createZeotapConsumer(logger: Logger, getConsent: () => boolean): Consumer {
  const isEnabled = KovaRemoteConfig.FEATURE_FLAG_ENABLE_ZEOTAP;
  let isInitialised = false;
  let latestSession: Fields = {};

  const log = (tag: string, session: Fields) => (result: AudienceResult) =>
    handleZeotapLogging(result, tag, session, logger);
  const warn = (tag: string, session: Fields, message: string) =>
    log(tag, session)({ status: 'WARNING', message });

  async function sendConsentUpdateThenUserIdentities(session: Fields) {
    const { sourcePointPermissions } = session;
    if (sourcePointPermissions === REDACTED) {
      const message = 'Zeotap: Sequential updates skipped - consents redacted.';
      return warn('sequential-updates-skipped', session, message);
    }
    const permissions = isRecord(sourcePointPermissions) ? sourcePointPermissions : {};
    await audience.setConsent(generateZeotapConsents(permissions)).then(log('setConsent', session));
    await audience
      .setUserIdentities(generateZeotapIdentities(session, permissions))
      .then(log('user-identities', session));
  }

  return {
    async initialiseConsumer(session) {
      latestSession = session;
      if (!isEnabled || isInitialised) {
        return warn('initialisation-skipped', session, 'Zeotap: Initialisation skipped.');
      }
      await audience.start(getOptions(), getConsent).then(log('initialisation', session));
      // The customer's ids may have arrived while the service was starting.
      sendConsentUpdateThenUserIdentities(latestSession);
      isInitialised = true;
    },

    handleSessionContextUpdate({ sessionContext: session }) {
      latestSession = session;
      if (isInitialised && session.customerTrackingId && session.namedUserId) {
        sendConsentUpdateThenUserIdentities(session);
      }
    },

    handleEvent({ action, location, metaData, sessionContext: session }) {
      if (!isInitialised || !getConsent()) return;
      if (isNavigation(action) && location && !location.includes('webview')) {
        audience
          .setPageProperties(describePage(location, session))
          .then(log('set-page-properties', session));
      }
      if (action === EventAction.CLICK) {
        audience
          .setEventProperties('user_interaction', describePress(metaData))
          .then(log('set-event-properties', session));
      }
    },
  };
}
