import { takeTurns } from 'helpers/takeTurns';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { storage } from 'platform/storage';

/** Gives up after this time, because a service that never responds would block the next attempt. */
const TIMEOUT = 30_000;

/**
 * Creates the clean-up that makes a service forget a customer who signs out. A stored flag marks
 * the clean-up as due until it succeeds, so that it is repeated after a failure or a restart of the
 * app.
 */
export function createCleanUp(key: string, forget: () => Promise<unknown>) {
  const inTurn = takeTurns();
  /** The flag is also kept in memory, in case storage fails. */
  let isDue = false;

  /**
   * Runs the clean-up if it is still due. If the clean-up fails, the service still has the last
   * customer's data and must not be used for anybody else.
   */
  const settle = () =>
    inTurn(async () => {
      if (!isDue && !(await storage.getItem(key))) return;
      await within(TIMEOUT, forget());
      isDue = false;
      await storage.removeItem(key).catch(noop);
    });

  function run() {
    isDue = true;
    storage.setItem(key, 'true').catch(noop);
    return settle();
  }

  return { run, settle };
}
