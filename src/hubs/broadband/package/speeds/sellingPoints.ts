import { broadbandProspect } from 'config/copy/broadband';
import type { Product } from 'core/products';
import { isDefined } from 'helpers/values';

/** By the key of the editors' section: whether the line has the speed that it quotes. */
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

/** One speed or a range. Half a range would mislead, so it is left out whole. */
const inMegabits = (...speeds: (number | null | undefined)[]) =>
  speeds.every(isDefined) ? `${speeds.join(' - ')} ${broadbandProspect.mb.displayText}` : '';

/** The speeds that editors can name in their texts. */
export const getSpeedValues = (line?: Product) => ({
  minGuaranteedSpeed: inMegabits(line?.minGuaranteedDownloadSpeed),
  estimatedUploadSpeed: inMegabits(line?.minUploadSpeed, line?.maxUploadSpeed),
  estimatedDownloadSpeed: inMegabits(line?.minDownloadSpeed, line?.maxDownloadSpeed),
  maxDownloadSpeed: inMegabits(line?.maxDownloadSpeed),
});
