import { pause } from 'helpers/pause';
import { appState } from 'platform/appState';

/**
 * Retries until the phone's storage can be read. Reading fails if iOS starts the app before the phone
 * has been unlocked for the first time since it was switched on. Giving up would sign the customer
 * out, so only attempts while the app is in use count towards the limit.
 */
export async function readWithRetries<Value>(
  read: () => Promise<Value>,
  triesLeft = 5,
): Promise<Value> {
  try {
    return await read();
  } catch (failure) {
    if (triesLeft === 0) throw failure;
    await pause(1000);
    return readWithRetries(read, appState.isActive() ? triesLeft - 1 : triesLeft);
  }
}
