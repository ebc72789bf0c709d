/**
 * Returns midnight in UTC on the day that is this many days from today. Today is the local day, from
 * which the app counts too. Relative dates keep the sample data current.
 */
export function inDays(days: number) {
  const now = new Date();
  const time = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + days);
  return new Date(time).toISOString();
}

/** Writes a day as the app does, for example "5 January 2027". */
export const inWords = (date: string) =>
  new Date(date).toLocaleDateString('en-GB', { dateStyle: 'long', timeZone: 'UTC' });
