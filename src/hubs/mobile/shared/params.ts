import { ScreenNames } from 'helpers/screens';
import { isRecord } from 'helpers/values';
import type { Switch } from 'webPages/screens/webPageParams';
import type { Plan } from './Plan';

// Deep links can open these sheets. They pass every param as a string, or leave it out.

/** What the Mobile tab tells its sheets about moving data from the Stashpot to a SIM. */
export type RollFlags = { hasEnoughDataToRoll: boolean; canRollData: boolean };
export type RollFlagParams = Partial<Record<keyof RollFlags, Switch>>;

export type RollParams = {
  hasEnoughDataToRoll?: Switch;
  /** The plan that is selected initially. */
  selectedSimId?: string;
  fromDeeplink?: string;
};

export const toRollData = (params: RollParams) =>
  [
    ScreenNames.STASHPOT_ROLL_DATA_MODAL_NAVIGATOR,
    { screen: ScreenNames.STASHPOT_ROLL_DATA_MODAL, params },
  ] as const;

/** The details of a SIM that are passed from sheet to sheet. */
export type SimRecord = Pick<Plan, 'id' | 'friendlyName' | 'phoneNumber'>;

export const toSimRecord = ({ id, friendlyName, phoneNumber }: Plan): SimRecord => ({
  id,
  friendlyName,
  phoneNumber,
});

export const readSim = (sim?: SimRecord | string) => (isRecord(sim) ? sim : undefined);
