import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { analytics } from 'platform/analytics';
import { incomingAddresses } from 'platform/incomingAddresses';

/** Analysts start watching a device by opening a link on it. Returns how to stop listening. */
export const handleAdobeAssuranceDeepLinks = () =>
  incomingAddresses.subscribe((address) => {
    if (getUrlOrUndefinedFromString(address)?.searchParams.has('adb_validation_sessionid')) {
      analytics.startAssuranceSession(address);
    }
  });
