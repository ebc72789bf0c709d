import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { analytics } from 'platform/analytics';
import { incomingAddresses } from 'platform/incomingAddresses';

/**
 * Starts an analytics debugging session when an analyst opens the session's link on the device.
 * Returns a function that unsubscribes.
 */
export const handleAdobeAssuranceDeepLinks = () =>
  incomingAddresses.subscribe((address) => {
    if (getUrlOrUndefinedFromString(address)?.searchParams.has('adb_validation_sessionid')) {
      analytics.startAssuranceSession(address);
    }
  });
