import { ScreenNames } from 'helpers/screens';
import { isRecord } from 'helpers/values';
import type { Switch } from 'web/screens/webPageParams';
import type { Plan } from './Plan';

// The sheets can be opened by links, which deliver every parameter as a text, or leave it out.

/** What the hub knows about rolling data, and hands on to its sheets. */
export type RollFlags = { hasEnoughDataToRoll: boolean; canRollData: boolean };
export type RollFlagParams = Partial<Record<keyof RollFlags, Switch>>;

export type RollParams = {
  hasEnoughDataToRoll?: Switch;
  /** The plan that is chosen first. */
  selectedSimId?: string;
  fromDeeplink?: string;
};

export const toRollData = (params: RollParams) =>
  [
    ScreenNames.STASHPOT_ROLL_DATA_MODAL_NAVIGATOR,
    { screen: ScreenNames.STASHPOT_ROLL_DATA_MODAL, params },
  ] as const;

/** A SIM as it travels from sheet to sheet. */
export type SimRecord = Pick<Plan, 'id' | 'friendlyName' | 'phoneNumber'>;

export const toSimRecord = ({ id, friendlyName, phoneNumber }: Plan): SimRecord => ({
  id,
  friendlyName,
  phoneNumber,
});

export const readSim = (sim?: SimRecord | string) => (isRecord(sim) ? sim : undefined);
