import { KovaRemoteConfig } from 'config/remote';
import { readConsentIds } from 'config/remote/documents/names';
import { consentTable, consentVendorIds, type UserConsents } from 'helpers/consents';
import { isEmpty, isNotEmpty } from 'helpers/values';
import { type ConsentUserData, grantFlags } from 'platform/consent/port';
import { device } from 'platform/device';

export const getConsentManagementIds = () =>
  readConsentIds(KovaRemoteConfig.CONSENT_MANAGEMENT_IDS);

let vendorIds: typeof consentVendorIds | undefined;

/**
 * Returns the vendor ids for the consent service. Reads them on the first call and not on import,
 * because the remote settings load later.
 */
export function getVendorIds() {
  vendorIds ??= KovaRemoteConfig.FEATURE_FLAG_ENABLE_REMOTE_CONSENT_MANAGEMENT_IDS
    ? getConsentManagementIds()
    : consentVendorIds;
  return vendorIds;
}

/** Returns the consent for a vendor, or undefined if the customer's choice does not include it. */
export function checkSourcePointConsent(userData?: ConsentUserData, vendorId?: string) {
  if (isEmpty(userData) || !vendorId) return false;
  return userData?.gdpr?.vendorGrants?.[vendorId]?.[grantFlags[device.os]];
}

/** Returns all consents of the app, based on the vendors that the customer allows. */
export const readConsents = (userData?: ConsentUserData, ids = getVendorIds()): UserConsents =>
  Object.fromEntries(
    consentTable.map(({ id, vendor }) => [
      id,
      vendor ? checkSourcePointConsent(userData, ids[vendor.key]) : isNotEmpty(userData),
    ]),
  );
