import { compareSourcepointConsents } from './compareSourcepointConsents';

const granted = { vendorGrant: true };
const inApp = { gdpr: { vendorGrants: { a: granted, c: granted } } };
const onWeb = JSON.stringify({ grants: { a: granted, b: { vendorGrant: false } } });
const mismatches = ['Mismatched c: app true web undefined'];

test.each([
  [onWeb, inApp, { appTotal: 2, webTotal: 2, mismatchTotal: 1, url: 'page', mismatches }],
  ['{}', inApp, { consentError: 'web consent invalid json' }],
  [undefined, inApp, { consentError: 'web consent invalid json' }],
  [onWeb, {}, { consentError: 'app consent invalid json' }],
])('compares the web consents %s with %j', (consentJson, appConsents, outcome) => {
  const web = { url: 'page', consentJson };
  expect(compareSourcepointConsents({ web, appConsents })).toEqual(outcome);
});
