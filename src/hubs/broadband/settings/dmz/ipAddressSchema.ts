import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { number, object } from 'yup';

const { outOfRange, sameIP } = wifiSettings.dmz.validation;

/** Validates the last part of the DMZ's address. An empty field is valid. */
export const ipAddressSchema = (hubHostId = '') =>
  object({
    hostIdNumber: number()
      .transform((value, typed) => (typed === '' ? undefined : value))
      .min(1, outOfRange)
      .max(253, outOfRange)
      .test(
        "Host ID number entered is the same as the Hub's host ID number",
        sameIP,
        (host) => host !== Number.parseInt(hubHostId, 10),
      ),
  });
