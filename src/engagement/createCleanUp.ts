import { takeTurns } from 'helpers/takeTurns';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { storage } from 'platform/storage';

/** A silent service must not hold up the next attempt for ever. */
const TIME_ALLOWED = 30_000;

/**
 * What a service must forget when a customer signs out. The device notes it under `key` until it
 * has succeeded, so neither a failure nor a closed app leaves the customer behind.
 */
export function createCleanUp(key: string, forget: () => Promise<unknown>) {
  const inTurn = takeTurns();
  /** Holds even when storage fails. */
  let isOwed = false;

  /** Makes up for a clean-up that is still owed. Serve nobody unless this has succeeded. */
  const settle = () =>
    inTurn(async () => {
      if (!isOwed && !(await storage.getItem(key))) return;
      await within(TIME_ALLOWED, forget());
      isOwed = false;
      await storage.removeItem(key).catch(noop);
    });

  function run() {
    isOwed = true;
    storage.setItem(key, 'true').catch(noop);
    return settle();
  }

  return { run, settle };
}
