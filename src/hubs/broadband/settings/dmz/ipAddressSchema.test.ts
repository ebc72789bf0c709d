import { findErrors } from 'design/forms/findErrors';
import { ipAddressSchema } from './ipAddressSchema';

const outOfRange = 'The final part of the IP Address must be between 1 and 253.';
const sameIP = 'The DMZ IP address cannot be the same as your hub IP address';

test.each([
  ['', '1', undefined],
  ['', '', undefined],
  ['1', undefined, undefined],
  ['253', '1', undefined],
  ['0', '1', outOfRange],
  ['1', '1', sameIP],
  ['254', '254', outOfRange],
])('the error for the host "%s" with a hub at "%s" is: %s', (hostIdNumber, hub, message) => {
  expect(findErrors(ipAddressSchema(hub), { hostIdNumber }).hostIdNumber).toBe(message);
});
