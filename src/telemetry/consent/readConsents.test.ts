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
  ['no choice refuses', 'ios', {}, false, false],
  ['a choice without the vendor decides nothing', 'ios', { gdpr: {} }, undefined, true],
  ['iOS reads its own flag', 'ios', holding({ vendorGrant: true }), true, true],
  ['iOS does not read Android’s', 'ios', holding({ granted: true }), undefined, true],
  ['Android reads its own', 'android', holding({ granted: false, vendorGrant: true }), false, true],
])('%s', (_, os, userData, isGranted, hasChosen) => {
  device.os = os;
  const consents = readConsents(userData, consentVendorIds);
  expect(Object.keys(consents)).toHaveLength(19);
  expect([consents['adobe-analytics'], consents.sourcepoint]).toEqual([isGranted, hasChosen]);
});

test('the remote vendors replace ours for the whole run; whoever is missing is refused', () => {
  remoteValues.feature_flag_enable_remote_consent_management_ids = 'true';
  remoteValues.consent_management_ids = JSON.stringify({ medalliaID: analyticsId });
  const consents = readConsents(holding({ granted: true, vendorGrant: true }));
  expect(consents).toMatchObject({ medallia: true, 'adobe-analytics': false });

  remoteValues.consent_management_ids = '{}';
  expect(getVendorIds()).toEqual({ medalliaID: analyticsId });
});
