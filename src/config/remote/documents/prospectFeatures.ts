import { isRecord } from 'helpers/values';
import { isOn, pickTyped, readJson, warnIn } from '../readJson';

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

/**
 * Returns the default if the document switches nothing on. A document that switches on only sections
 * that the page does not have shows none.
 */
export function readProspectFeatures<Features extends object>(text: string, byDefault: Features) {
  const document = readJson(text, isRecord, {}, warnIn('readProspectFeatures'));
  return Object.values(document).some(isOn) ? pickTyped(document, byDefault) : byDefault;
}
