import { hashKey } from '@tanstack/react-query';
import { isResultUnknown } from 'core/gateway/failures';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { rememberSignIn } from 'core/session/signInNumber';
import { within } from 'helpers/within';
import { LockTaken, locks } from 'platform/locks';
import { forgetChange, readChange, type SentChange, storeChange } from './sentChanges';

/** How long a customer waits for the result of an earlier request. */
const LONGEST_WAIT = 10_000;
const LONGEST_REFETCH = 5000;
const CHECK_INTERVAL = 1000;

/**
 * Thrown if an earlier request for the same change may still be in flight, from another window or
 * from before a restart. The new request was not sent.
 */
export class EarlierChangePending extends Error {}

type Change<Details, Result> = {
  /**
   * Names the thing that is changed, such as a product in the basket. Changes with the same name
   * are made one after another.
   */
  name: string;
  /** Passed to `isMade`, also after a restart. Stored as plain text, so without secrets. */
  details: Details;
  /** Fetches current data, and returns whether it shows that this change has been made. */
  isMade: (details: Details) => Promise<boolean>;
  /** Called right before the change is sent. Rejects if it no longer fits the current data. */
  check: () => Promise<unknown>;
  send: () => Promise<Result>;
};

/** A request from a window that was closed can reach the gateway until it would have timed out. */
const isOpen = ({ sentAt, failedAt }: SentChange) =>
  failedAt === undefined
    ? Math.abs(Date.now() - sentAt) < getBlockingTimeout()
    : Math.abs(Date.now() - failedAt) < LONGEST_WAIT;

/** Waits for the result of an earlier request, and returns whether it made the change. */
async function waitForResult<Details>(
  change: SentChange<Details>,
  isMade: (details: Details) => Promise<boolean>,
) {
  const giveUpAt = Date.now() + LONGEST_WAIT;
  for (;;) {
    if (await isMade(change.details).catch(() => false)) return true;
    if (!isOpen(change)) return false;
    if (Date.now() >= giveUpAt) throw new EarlierChangePending();
    await new Promise((resolve) => setTimeout(resolve, CHECK_INTERVAL));
  }
}

/**
 * Makes a change only once, even if a response is lost, the app restarts or a second window makes
 * the same change. For changes that the gateway would carry out twice. Resolves to undefined if
 * fetched data shows that the change was made although its response was lost.
 */
export async function makeOnce<Details, Result>(change: Change<Details, Result>) {
  const { name, details, isMade, check, send } = change;
  const isSameSignIn = rememberSignIn();

  async function make() {
    const earlier = await readChange<Details>(name);
    if (earlier) {
      const wasMade = await waitForResult(earlier, isMade);
      await forgetChange(name);
      if (wasMade && hashKey([earlier.details]) === hashKey([details])) return undefined;
    }

    await check();
    if (!isSameSignIn()) throw new Error('The customer has signed out');
    const sent: SentChange = { details, sentAt: Date.now() };
    await storeChange(name, sent);
    try {
      const result = await send();
      await forgetChange(name);
      return result;
    } catch (failure) {
      if (!isSameSignIn()) throw failure;
      const isUnknown = isResultUnknown(failure);
      const wasMade =
        isUnknown && (await within(LONGEST_REFETCH, isMade(details)).catch(() => false));
      await storeChange(
        name,
        isUnknown && !wasMade ? { ...sent, failedAt: Date.now() } : undefined,
      );
      if (!wasMade) throw failure;
      return undefined;
    }
  }

  try {
    return await locks.run(`change ${name}`, make, { longestWait: LONGEST_WAIT });
  } catch (failure) {
    throw failure instanceof LockTaken ? new EarlierChangePending() : failure;
  }
}
