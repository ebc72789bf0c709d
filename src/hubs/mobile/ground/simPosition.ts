/** A SIM's place in its list. Links deliver it as a text. */
export type SimPosition = number | string;

/** Params count SIMs from 0, and analytics from 1. */
export const withSimPosition = (name: string, simPosition: SimPosition = 0) =>
  `${name}-${(Number(simPosition) || 0) + 1}`;
