import { registerPodSerial } from 'config/copy/homeWifi/installation';
import { object, string } from 'yup';

export const SERIAL_NUMBER_MIN_LENGTH = 10;

export const isComplete = (serialNumber = '') => serialNumber.length === SERIAL_NUMBER_MIN_LENGTH;

/** The field takes nothing else, and refuses a paste with anything else whole. */
export const isLettersAndDigits = (text: string) => /^[a-z0-9]*$/i.test(text);

/** A number is judged only once all of it has been typed. */
export const serialNumberSchema = object({
  serialNumber: string().test(
    'isOfPod',
    registerPodSerial.validation.message,
    (typed = '') => !isComplete(typed) || /^AS[A-Z0-9]{8}$/i.test(typed),
  ),
});
