import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { analytics } from 'platform/analytics';
import { incomingAddresses } from 'platform/incomingAddresses';

/**
 * Starts a debugging session when an analyst opens a link to one on the device. Returns a function
 * that unsubscribes.
 */
export const handleAdobeAssuranceDeepLinks = () =>
  incomingAddresses.subscribe((address) => {
    if (getUrlOrUndefinedFromString(address)?.searchParams.has('adb_validation_sessionid')) {
      analytics.startAssuranceSession(address);
    }
  });
