import { broadbandProspect } from 'config/copy/broadband';

const GIGABIT = 1000;

/** The CMS has speeds in megabits per second, some of them followed by the unit. */
const readMegabits = (text: string) => Number.parseInt(text, 10);

/**
 * Returns the speed in the unit that `getSpeedSuffix` returns, or undefined if the text does not
 * start with a number.
 */
export function formatSpeed(text: string) {
  const megabits = readMegabits(text);
  if (Number.isNaN(megabits)) return undefined;
  return megabits >= GIGABIT ? megabits / GIGABIT : megabits;
}

export const getSpeedSuffix = (text: string) =>
  readMegabits(text) >= GIGABIT ? broadbandProspect.gb : broadbandProspect.mb;
