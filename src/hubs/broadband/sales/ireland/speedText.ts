import { broadbandProspect } from 'config/copy/broadband';

const GIGABIT = 1000;

/** Editors write megabits per second, sometimes with the unit behind them. */
const readMegabits = (text: string) => Number.parseInt(text, 10);

/** The figure in the unit of `getSpeedSuffix`; none if the text begins with no number. */
export function formatSpeed(text: string) {
  const megabits = readMegabits(text);
  if (Number.isNaN(megabits)) return undefined;
  return megabits >= GIGABIT ? megabits / GIGABIT : megabits;
}

export const getSpeedSuffix = (text: string) =>
  readMegabits(text) >= GIGABIT ? broadbandProspect.gb : broadbandProspect.mb;
