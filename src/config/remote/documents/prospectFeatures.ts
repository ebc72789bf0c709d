import { isRecord } from 'helpers/values';
import { readJson } from '../readJson';

/** Which sections the British broadband prospect screen shows. */
export const defaultBroadbandProspectConfig = {
  hero: true,
  speedsAndPrices: false,
  wifiAmple: false,
  fullFibre: false,
  gaming: false,
  RTBs: false,
  switching: false,
  legals: false,
};

export const defaultRoiBroadbandProspectConfig = {
  hero: true,
  speedsAndPrices: false,
  fullFibre: false,
  switching: false,
  legals: false,
};

/** A document that would leave the screen empty counts for nothing. */
export const readProspectFeatures = <Features extends object>(text: string, byDefault: Features) =>
  readJson(text, showsSomething<Features>, byDefault);

const showsSomething = <Features>(value: unknown): value is Partial<Features> =>
  isRecord(value) && Object.values(value).some(Boolean);
