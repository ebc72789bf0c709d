const day = 24 * 60 * 60 * 1000;

/** Midnight, counted from today, so that the samples never grow old. */
export const inDays = (days: number) =>
  new Date(Math.floor(Date.now() / day + days) * day).toISOString();
