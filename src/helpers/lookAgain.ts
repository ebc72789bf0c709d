import { pause } from './pause';

/**
 * Call this if the operator may book late what the customer has just done. Looks for it after 1, 3,
 * 7, 15 … seconds, until `look` returns true or the signal is aborted. Gives up after four minutes.
 */
export async function lookAgain(look: () => Promise<unknown>, signal: AbortSignal) {
  for (let delay = 1000; delay <= 128_000; delay *= 2) {
    await pause(delay);
    if (signal.aborted || (await look()) === true) return;
  }
}
