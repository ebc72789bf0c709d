import type { SimRecord } from '../../shared/params';

export const formatPhoneNumberWithDots = (number: string | undefined, isRoi: boolean) =>
  number && `...${number.slice(isRoi ? -4 : -3)}`;

/**
 * Returns a name that fits under a ring: the SIM's own name, or else the end of its phone number.
 */
export const getSimName = (sim: SimRecord | undefined, isRoi: boolean) =>
  sim?.friendlyName?.trim() || formatPhoneNumberWithDots(sim?.phoneNumber, isRoi) || '';
