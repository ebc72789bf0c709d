const day = 24 * 60 * 60 * 1000;

/** Returns midnight this many days from today. Relative dates keep the sample data current. */
export const inDays = (days: number) =>
  new Date(Math.floor(Date.now() / day + days) * day).toISOString();

/** Writes a day as the app does, for example "5 January 2027". */
export const inWords = (date: string) =>
  new Date(date).toLocaleDateString('en-GB', { dateStyle: 'long', timeZone: 'UTC' });
