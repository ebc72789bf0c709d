import type { BrowserContext } from '@playwright/test';
import type { StandIn } from '../stand-in/createStandIn';
import { BILL_TILE, forgetAnswers } from './openings.mjs';
import { timeStart } from './starts.mjs';

/** Long beside all else that a start does, and short of any wait that the app gives up. */
const DELAY = 500;

function setClockAhead(lead: number) {
  const { now } = Date;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, parts) =>
      Reflect.construct(RealDate, parts.length ? parts : [Date.now()]),
  });
  Date.now = () => now() + lead;
}

/** Counts the answers that a start waits for in a row: every service is delayed, and we divide. */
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
      // The visit ends with its answers stored.
      after: (page) => page.waitForTimeout(10 * DELAY),
    });
    return milliseconds;
  }

  return async (away: number, { hasAnswers = true } = {}) => {
    const prompt = await startAfter(away, hasAnswers);
    for (const name of serviceNames) faults.set(name, { delay: DELAY });
    const delayed = await startAfter(away, hasAnswers);
    faults.clear();
    // Part of the app's own work is done while it waits.
    return Math.ceil((delayed - prompt) / DELAY - 0.25);
  };
}
