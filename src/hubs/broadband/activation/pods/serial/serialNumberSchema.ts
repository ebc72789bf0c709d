import { registerPodSerial } from 'config/copy/homeWifi/installation';
import { object, string } from 'yup';

export const SERIAL_NUMBER_MIN_LENGTH = 10;

export const isComplete = (serialNumber = '') => serialNumber.length === SERIAL_NUMBER_MIN_LENGTH;

/** True if the field accepts the text. Pasted text with one wrong character is rejected. */
export const isLettersAndDigits = (text: string) => /^[a-z0-9]*$/i.test(text);

/** Validates a serial number only once it has its full length. */
export const serialNumberSchema = object({
  serialNumber: string().test(
    'isOfPod',
    registerPodSerial.validation.message,
    (typed = '') => !isComplete(typed) || /^AS[A-Z0-9]{8}$/i.test(typed),
  ),
});
