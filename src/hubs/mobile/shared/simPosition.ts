/** A SIM's position in its list. Deep links pass it as a string. */
export type SimPosition = number | string;

/** Adds the position to an analytics name. Route params count SIMs from 0, and analytics from 1. */
export const withSimPosition = (name: string, simPosition: SimPosition = 0) =>
  `${name}-${(Number(simPosition) || 0) + 1}`;
