import { hashKey, onlineManager } from '@tanstack/react-query';
import { isResultUnknown } from 'core/gateway/failures';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { getSignInSignal } from 'core/session/currentSignIn';
import { SignedOut, sendForCustomer } from 'core/session/sendForCustomer';
import { pause } from 'helpers/pause';
import { LONGEST_AFTERMATH, LONGEST_CHECK } from 'helpers/timeLimits';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { locks } from 'platform/locks';
import { forgetChange, readChange, type SentChange, storeChange } from './storedChanges';

/** Milliseconds. */
const CHECK_INTERVAL = 1500;

/** Thrown if current data does not show whether the change was made, or cannot be fetched. */
export class ResultUnknown extends Error {
  override name = 'ResultUnknown';
}

export type Change<Variables, Sent = Variables, Result = unknown> = {
  /**
   * Names the thing that is changed, such as a product in the basket. Changes with the same name
   * are made one after another, in all windows of the app.
   */
  name: string;
  /**
   * Returns what to send, based on current data. Returns undefined if there is nothing left to
   * change, and rejects if the change no longer fits.
   */
  prepare: (variables: Variables) => Promise<Sent | undefined>;
  send: (sent: Sent) => Promise<Result>;
  /**
   * Fetches current data, and returns whether it contains exactly what was sent. Rejects if a part
   * of the data is missing, because only a whole and fresh response proves anything.
   */
  isMade: (sent: Sent) => Promise<boolean>;
  /**
   * True if the operator would carry out a repeated request twice. The change is then stored as
   * plain text until its result is known, so that the app also finds out after a restart. It must
   * not contain secrets.
   */
  isOnce?: boolean;
  /**
   * Milliseconds. How much longer the change may take to appear in current data, for example because
   * the hub restarts.
   */
  patience?: number;
};

/** `result` is missing if the change was made but its response was lost. */
export type Outcome<Sent, Result> = { sent?: Sent; result?: Result };

/**
 * Fetches current data until it contains the change, or until the operator can no longer make it.
 * Returns undefined if that is still unknown at the end.
 */
async function findOut<Sent>(
  { sent, openUntil }: SentChange<Sent>,
  { isMade, patience = 0 }: Pick<Change<never, Sent>, 'isMade' | 'patience'>,
  signIn: AbortSignal,
) {
  // The clock may be set back at any time, so limit the wait, and do not measure it with `Date`.
  const wait = Math.min(openUntil - Date.now(), getBlockingTimeout() + LONGEST_AFTERMATH);
  const end = performance.now() + wait + patience;
  // The only check of an old change may take as long as any query. Otherwise, a slow connection would
  // prevent all further changes of the same thing.
  const longestCheck = wait > 0 ? LONGEST_CHECK : getBlockingTimeout();
  for (;;) {
    const isOver = performance.now() >= end;
    const answer = await within(longestCheck, isMade(sent)).catch(() => undefined);
    if (signIn.aborted) throw new SignedOut();
    if (answer) return true;
    // A restart can take even longer, so old data does not prove that the change has failed.
    if (isOver) return patience > 0 ? undefined : answer;
    await pause(CHECK_INTERVAL);
  }
}

/**
 * Returns an earlier change of the same thing if it has been made although this window never got
 * the response: it was lost, another window was closed, or the app has restarted.
 */
async function findEarlier<Variables, Sent>(
  change: Change<Variables, Sent>,
  onCheck: () => void,
  signIn: AbortSignal,
) {
  const earlier = change.isOnce ? await readChange<Sent>(change.name) : undefined;
  if (!earlier) return undefined;
  onCheck();
  const wasMade = await findOut(earlier, change, signIn);
  // The next change would start from the same data, which cannot be fetched.
  if (wasMade === undefined) throw new ResultUnknown();
  await forgetChange(change.name);
  return wasMade ? earlier : undefined;
}

/** Waits for the result of a change that was sent before the app restarted, or by another window. */
export async function findLostChange<Variables, Sent>(change: Change<Variables, Sent>) {
  const signIn = getSignInSignal();
  const known = await readChange<Sent>(change.name);
  if (!known) return undefined;
  return locks.run(`change ${change.name}`, async () => {
    if (await readChange(change.name)) return findEarlier(change, noop, signIn);
    // The window that sent the change has received the response in the meantime.
    return (await change.isMade(known.sent)) ? known : undefined;
  });
}

/**
 * Makes a change: waits for its turn, prepares it from current data, and sends it once. If the
 * response is lost, calls `onCheck` and finds out whether the change was made. Rejects with
 * `SignedOut` as soon as the customer signs out.
 */
export function makeChange<Variables, Sent, Result>(
  change: Change<Variables, Sent, Result>,
  variables: Variables,
  onCheck = noop,
): Promise<Outcome<Sent, Result>> {
  const { name, prepare, send, isOnce } = change;
  const signIn = getSignInSignal();
  const press = hashKey([variables]);

  const run = async () => {
    const earlier = await findEarlier(change, onCheck, signIn);
    if (earlier?.press === press) return { sent: earlier.sent };

    const sent = await prepare(variables);
    if (signIn.aborted) throw new SignedOut();
    if (sent === undefined) return {};
    // Do not try, because it would then be unknown whether the request has left the device.
    if (!onlineManager.isOnline()) throw new Error('The device is offline');

    const remember = async (limit: number) => {
      const record = { press, sent, openUntil: Date.now() + limit };
      if (isOnce) await storeChange(name, record);
      return record;
    };
    const limit = getBlockingTimeout();
    await remember(limit + LONGEST_AFTERMATH);
    let isResultKnown = true;
    try {
      return { sent, result: await within(limit, send(sent)) };
    } catch (failure) {
      if (signIn.aborted) throw new SignedOut();
      if (!isResultUnknown(failure)) throw failure;
      onCheck();
      const wasMade = await findOut(await remember(LONGEST_AFTERMATH), change, signIn);
      if (wasMade) return { sent };
      isResultKnown = wasMade === false;
      throw isResultKnown ? failure : new ResultUnknown();
    } finally {
      if (isOnce && isResultKnown && !signIn.aborted) await forgetChange(name);
    }
  };
  return sendForCustomer(() => locks.run(`change ${name}`, run), signIn);
}
