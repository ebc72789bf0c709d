import type { ESimPhone } from 'platform/esim/port';
import { esimProfileHasConfirmationCode, toActivationCode } from './activationCodes';
import { canPassConfirmationCode } from './confirmationCode';

test.each([
  [undefined, false],
  ['', false],
  ['1', true],
  ['1$server$id$$1', true],
  ['1$server$id$$0', false],
  ['1$server$id$$', false],
  ['1$server$id$$1 ', false],
  ['1$server$id1', false],
])('activation code %p needs a confirmation code: %p', (code, isNeeded) => {
  expect(esimProfileHasConfirmationCode(code)).toBe(isNeeded);
});

test.each([
  ['LPA:1$server$LPA:id', '1$server$LPA:id'],
  ['lpa:1$server$id', 'lpa:1$server$id'],
  ['1$server$LPA:id', '1$server$LPA:id'],
  [null, ''],
])('the QR code %p gives the activation code %p', (qrCode, activationCode) => {
  expect(toActivationCode(qrCode)).toBe(activationCode);
});

test.each<[ESimPhone | undefined, boolean]>([
  [{ os: 'ios' }, true],
  [{ os: 'android', apiLevel: 31, passesConfirmationCode: true }, true],
  [{ os: 'android', apiLevel: 30, passesConfirmationCode: true }, false],
  [{ os: 'android', apiLevel: 35, passesConfirmationCode: false }, false],
  [undefined, false],
])('the app can pass the confirmation code to %j: %p', (phone, canPass) => {
  expect(canPassConfirmationCode(phone)).toBe(canPass);
});
