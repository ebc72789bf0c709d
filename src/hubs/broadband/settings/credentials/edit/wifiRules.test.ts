import { findErrors } from 'design/forms/findErrors';
import { checkPasswordStrength, PasswordStrength } from './checkPasswordStrength';
import { passwordSchema, ssidSchema } from './wifiRules';

const schema = ssidSchema.concat(passwordSchema);

test.each([
  ['', 'Name is required'],
  ['x'.repeat(32), undefined],
  ['x'.repeat(33), 'Name cannot exceed 32 characters'],
  [`Café corv ${'x'.repeat(33)}`, 'Invalid character entered'],
  ['Two\nlines', 'Invalid character entered'],
  [`corv ${'x'.repeat(33)}`, 'Name cannot exceed 32 characters'],
  ['My Corvane', 'Cannot contain CORV'],
  ['corvane-public', 'Cannot contain CORVANE PUBLIC'],
  ['Panoramic WiFi', 'Cannot contain PANORAMIC'],
  ['deC_o. r-Vex', 'Cannot contain CORV'],
  ['co2rv', undefined],
  ['outofservice', 'Cannot contain OUT OF SERVICE'],
  ['CORVSETUP-1', 'Cannot contain CORV'],
  ['cvh-home', 'Cannot start with CVH-'],
  ['CVHX-home', undefined],
  ['Our cvh-home ', undefined],
  [' Home', 'Cannot start with an empty space'],
  ['   ', 'Cannot start with an empty space'],
])('the error for the name %j is: %s', (ssid, message) => {
  expect(findErrors(schema, { ssid }).ssid).toBe(message);
});

test.each([
  ['', 'Password must be 8 characters or more'],
  ['seven77', 'Password must be 8 characters or more'],
  ['eight888', undefined],
  ['a b', 'Spaces are not allowed'],
  ['a\tb', 'Invalid character entered'],
  ['x'.repeat(64), undefined],
  ['x'.repeat(65), 'Password cannot exceed 64 characters'],
])('the error for the password %j is: %s', (password, message) => {
  expect(findErrors(schema, { password }).password).toBe(message);
});

test.each([
  ['', 'INVALID'],
  ['Abc-123', 'INVALID'],
  ['Abcdefg-123\n', 'INVALID'],
  ['abcdefgh', 'WEAK'],
  ['Abcdefgh', 'WEAK'],
  ['abcdefghijkl', 'WEAK'],
  ['Abcdefg1', 'FAIR'],
  ['Abcdef_1', 'FAIR'],
  ['Abcdef!1', 'GOOD'],
  ['Abcdefghi!1', 'GOOD'],
  ['Abcdefghij!1', 'STRONG'],
])('the strength of the password %j is %s', (password, level) => {
  expect(PasswordStrength[checkPasswordStrength(password)]).toBe(level);
});
