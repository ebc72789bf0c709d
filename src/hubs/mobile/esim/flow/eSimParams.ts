/** Links deliver the position as a text. */
export type SimPosition = number | string;

/** What the screens of one plan are opened with. */
export type PlanScreenProps = { route: { params?: { sid?: string; simPosition?: SimPosition } } };

/** Params count SIMs from 0, and analytics from 1. */
export const withSimPosition = (screenName: string, simPosition: SimPosition = 0) =>
  `${screenName}-${(Number(simPosition) || 0) + 1}`;
