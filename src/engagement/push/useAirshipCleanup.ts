import { useAirshipContext } from 'core/push/useAirshipContext';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { device } from 'platform/device';
import { push } from 'platform/push';
import { useDeepLinkHandler } from 'webPages/links/useDeepLinkHandler';
import { resetPushContact } from './pushCleanUp';

const logBadgeFailure = (failure: unknown) =>
  logError('UrbanAirship error, failed to set badge number:', describeFailure(failure));

/**
 * Returns a function that removes the customer's push data from this device. The function does not
 * wait for the push service.
 */
export function useAirshipCleanup() {
  const { resetUaUserToken, getPushDeeplinkUrl, setPushDeeplinkUrl } = useAirshipContext();
  const openLink = useDeepLinkHandler();

  return function cleanup() {
    resetPushContact();
    if (device.os === 'ios') push.ios.setBadgeNumber(0).catch(logBadgeFailure);
    resetUaUserToken();
    // A link that has not opened yet stays with its customer, like any other link.
    const link = getPushDeeplinkUrl();
    setPushDeeplinkUrl();
    if (link) openLink(link);
  };
}
