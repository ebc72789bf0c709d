import { isRecord } from 'helpers/values';
import { pickTyped, readJson, warnIn } from '../readJson';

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
  const document = readJson(text, isRecord, {}, warnIn('readProspectFeatures'));
  const features = pickTyped(document, byDefault);
  return Object.values(features).some(Boolean) ? features : byDefault;
}
