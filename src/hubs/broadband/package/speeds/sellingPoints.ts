import { broadbandProspect } from 'config/copy/broadband';
import type { Product } from 'core/products';
import { isDefined } from 'helpers/values';

/** Maps the key of each CMS section to a test for the speed that its text quotes. */
const rules = new Map<string, (line: Product) => boolean>([
  ['ksp-speed-est-download', (line) => line.hasDownloadSpeedRange],
  ['ksp-speed-max-download-speed', (line) => isDefined(line.maxDownloadSpeed)],
  ['ksp-speed-est-upload', (line) => line.hasUploadSpeedRange],
  ['ksp-speed-min-guarantee', (line) => (line.minGuaranteedDownloadSpeed ?? 0) > 0],
  ['ksp-speed-est-upload-static', () => true],
  ['ksp-other-devices', () => true],
]);

export const isListed = (sectionKey: string, line: Product) =>
  rules.get(sectionKey)?.(line) ?? false;

/**
 * Formats one speed or a range. Returns an empty string if any value is missing, because half a
 * range would be misleading.
 */
const inMegabits = (...speeds: (number | null | undefined)[]) =>
  speeds.every(isDefined) ? `${speeds.join(' - ')} ${broadbandProspect.mb.displayText}` : '';

/** Returns the values for the speed placeholders in the CMS text. */
export const getSpeedValues = (line?: Product) => ({
  minGuaranteedSpeed: inMegabits(line?.minGuaranteedDownloadSpeed),
  estimatedUploadSpeed: inMegabits(line?.minUploadSpeed, line?.maxUploadSpeed),
  estimatedDownloadSpeed: inMegabits(line?.minDownloadSpeed, line?.maxDownloadSpeed),
  maxDownloadSpeed: inMegabits(line?.maxDownloadSpeed),
});
