import type { BrowserContext } from '@playwright/test';
import type { StandIn } from '../stand-in/createStandIn';
import { BILL_TILE, forgetAnswers } from './openings.mjs';
import { timeStart } from './starts.mjs';

/**
 * The delay added to every response, in milliseconds. It is much longer than everything else in a
 * start, but shorter than the app's timeouts.
 */
const DELAY = 500;

function setClockAhead(lead: number) {
  const { now } = Date;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, parts) =>
      Reflect.construct(RealDate, parts.length ? parts : [Date.now()]),
  });
  Date.now = () => now() + lead;
}

/**
 * Returns a function that measures how many responses a start has to wait for one after the other.
 * It delays every response by the same time, and divides the additional start time by that delay.
 */
export function createRoundTripCounter(
  customer: BrowserContext,
  { faults, serviceNames }: StandIn,
) {
  let lead = 0;

  async function startAfter(away: number, hasAnswers: boolean) {
    lead += away;
    const { milliseconds } = await timeStart(customer, BILL_TILE, {
      async before(page) {
        await page.addInitScript(setClockAhead, lead);
        if (!hasAnswers) await forgetAnswers(page);
      },
      // Wait until the responses are stored.
      after: (page) => page.waitForTimeout(14 * DELAY),
    });
    return milliseconds;
  }

  return async (away: number, { hasAnswers = true } = {}) => {
    const prompt = await startAfter(away, hasAnswers);
    for (const name of serviceNames) faults.set(name, { delay: DELAY });
    const delayed = await startAfter(away, hasAnswers);
    faults.clear();
    // The app does some of its own work during the delays, so the result is slightly too low before
    // it is rounded up.
    return Math.ceil((delayed - prompt) / DELAY - 0.25);
  };
}
