import { KovaRemoteConfig } from 'config/remote';
import { readConsentIds } from 'config/remote/documents/names';
import { consentTable, consentVendorIds, type UserConsents } from 'helpers/consents';
import { isEmpty, isNotEmpty } from 'helpers/values';
import { type ConsentUserData, grantFlags } from 'platform/consent/port';
import { device } from 'platform/device';

export const getConsentManagementIds = () =>
  readConsentIds(KovaRemoteConfig.CONSENT_MANAGEMENT_IDS);

let vendorIds: typeof consentVendorIds | undefined;

/** Chosen once, at first use: while the scripts load, the remote settings are not there yet. */
export function getVendorIds() {
  vendorIds ??= KovaRemoteConfig.FEATURE_FLAG_ENABLE_REMOTE_CONSENT_MANAGEMENT_IDS
    ? getConsentManagementIds()
    : consentVendorIds;
  return vendorIds;
}

/** Unset when the customer has made a choice that says nothing of this vendor. */
export function checkSourcePointConsent(userData?: ConsentUserData, vendorId?: string) {
  if (isEmpty(userData) || !vendorId) return false;
  return userData?.gdpr?.vendorGrants?.[vendorId]?.[grantFlags[device.os]];
}

/** Every consent of the app, from the vendors that the customer allows. */
export const readConsents = (userData?: ConsentUserData, ids = getVendorIds()): UserConsents =>
  Object.fromEntries(
    consentTable.map(({ id, vendor }) => [
      id,
      vendor ? checkSourcePointConsent(userData, ids[vendor.key]) : isNotEmpty(userData),
    ]),
  );
