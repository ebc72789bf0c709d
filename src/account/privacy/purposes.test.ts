import { consentVendorIds } from 'helpers/consents';
import { purposes } from './purposes';

test('the customer is asked about every vendor, and only once', () => {
  expect(purposes.flatMap(({ vendorIds }) => vendorIds).sort()).toEqual(
    Object.values(consentVendorIds).sort(),
  );
});
