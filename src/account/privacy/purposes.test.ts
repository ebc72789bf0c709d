import { consentVendorIds } from 'helpers/consents';
import { purposes } from './purposes';

test('every vendor belongs to exactly one purpose', () => {
  expect(purposes.flatMap(({ vendorIds }) => vendorIds).sort()).toEqual(
    Object.values(consentVendorIds).sort(),
  );
});
