import type { SimRecord } from '../../ground/params';

export const formatPhoneNumberWithDots = (number: string | undefined, isRoi: boolean) =>
  number && `...${number.slice(isRoi ? -4 : -3)}`;

/** Short enough to stand under a ring: the SIM's name, or else the end of its number. */
export const getSimName = (sim: SimRecord | undefined, isRoi: boolean) =>
  sim?.friendlyName?.trim() || formatPhoneNumberWithDots(sim?.phoneNumber, isRoi) || '';
