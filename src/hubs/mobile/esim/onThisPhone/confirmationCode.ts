import { eSim } from 'config/copy/eSim';
import type { ESimPhone } from 'platform/esim/port';
import { object, string } from 'yup';

const ANDROID_API_LEVEL_31 = 31;

export const CONFIRMATION_CODE_LENGTH = 4;

const { error } = eSim.confirmationCode;

export const esimConfirmationCodeValidationSchema = object({
  confirmationCode: string()
    .required(error)
    .matches(/^\d{4}$/, error),
});

/**
 * True if the app can pass the confirmation code to the phone. Otherwise the operating system asks
 * for the code.
 */
export const canPassConfirmationCode = (phone?: ESimPhone) =>
  phone?.os === 'android'
    ? phone.apiLevel >= ANDROID_API_LEVEL_31 && phone.passesConfirmationCode
    : phone?.os === 'ios';
