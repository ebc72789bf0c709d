import type { BrowserContext } from '@playwright/test';
import type { StandIn } from '../stand-in/createStandIn';
import { BILL_TILE, forgetAnswers } from './openings.mjs';
import { timeStart } from './starts.mjs';

/** Much longer than everything else in a start, but shorter than the app's timeouts. */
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
 * Counts how many responses a start waits for one after the other: delays every service and divides
 * the additional time by the delay.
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
      after: (page) => page.waitForTimeout(10 * DELAY),
    });
    return milliseconds;
  }

  return async (away: number, { hasAnswers = true } = {}) => {
    const prompt = await startAfter(away, hasAnswers);
    for (const name of serviceNames) faults.set(name, { delay: DELAY });
    const delayed = await startAfter(away, hasAnswers);
    faults.clear();
    // Some of the app's own work happens during the delays.
    return Math.ceil((delayed - prompt) / DELAY - 0.25);
  };
}
