import { isRecord } from 'helpers/values';
import { readJson, warnIn } from '../readJson';

/** The sections of the British broadband sales page. */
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

/** Ignores a document that would leave the page empty. */
export function readProspectFeatures<Features extends object>(text: string, byDefault: Features) {
  const features = readJson(text, isMapOf<Features>, {}, warnIn('readProspectFeatures'));
  return Object.values(features).some(Boolean) ? features : byDefault;
}

const isMapOf = <Features>(value: unknown): value is Partial<Features> => isRecord(value);
