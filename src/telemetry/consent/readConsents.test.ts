import { consentVendorIds } from 'helpers/consents';
import type { ConsentUserData } from 'platform/consent/port';
import { device } from 'platform/device';
import { remoteValues } from 'platform/remoteConfig/memory';
import { getVendorIds, readConsents } from './readConsents';

const analyticsId = '5ed7a9a9e0e22001da9d52ad';
const holding = (grant: object): ConsentUserData => ({
  gdpr: { vendorGrants: { [analyticsId]: grant } },
});

test.each<[string, typeof device.os, ConsentUserData, boolean | undefined, boolean]>([
  ['there is no consent before the customer has made a choice', 'ios', {}, false, false],
  [
    'the consent is undefined if the choice does not include the vendor',
    'ios',
    { gdpr: {} },
    undefined,
    true,
  ],
  ['iOS reads its own field', 'ios', holding({ vendorGrant: true }), true, true],
  ['iOS ignores the field for Android', 'ios', holding({ granted: true }), undefined, true],
  [
    'Android reads its own field',
    'android',
    holding({ granted: false, vendorGrant: true }),
    false,
    true,
  ],
])('%s', (_, os, userData, isGranted, hasChosen) => {
  device.os = os;
  const consents = readConsents(userData, consentVendorIds);
  expect(Object.keys(consents)).toHaveLength(19);
  expect([consents['adobe-analytics'], consents.sourcepoint]).toEqual([isGranted, hasChosen]);
});

test('the remote vendor ids replace the default ones until the app restarts, and missing vendors have no consent', () => {
  remoteValues.feature_flag_enable_remote_consent_management_ids = 'true';
  remoteValues.consent_management_ids = JSON.stringify({ medalliaID: analyticsId });
  const consents = readConsents(holding({ granted: true, vendorGrant: true }));
  expect(consents).toMatchObject({ medallia: true, 'adobe-analytics': false });

  remoteValues.consent_management_ids = '{}';
  expect(getVendorIds()).toEqual({ medalliaID: analyticsId });
});
