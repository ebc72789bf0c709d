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
export function readProspectFeatures<Features extends object>(text: string, byDefault: Features) {
  const features = readJson(text, isMapOf<Features>, {});
  return Object.values(features).some(Boolean) ? features : byDefault;
}

const isMapOf = <Features>(value: unknown): value is Partial<Features> => isRecord(value);
