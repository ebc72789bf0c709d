import { hashKey } from '@tanstack/react-query';
import { isResultUnknown } from 'core/gateway/failures';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { rememberSignIn } from 'core/session/signInNumber';
import { within } from 'helpers/within';
import { LockTaken, locks } from 'platform/locks';
import { forgetChange, readChange, type SentChange, storeChange } from './sentChanges';

/** How long a customer waits for the result of an earlier request. */
const LONGEST_WAIT = 10_000;
/** How long the gateway may still work on a request after the connection was lost. */
const LONGEST_DELAY = 5000;
const LONGEST_REFETCH = 5000;
const CHECK_INTERVAL = 1000;

/**
 * Thrown if an earlier request for the same change may still be in flight, from another window or
 * from before a restart. The new request was not sent.
 */
export class EarlierChangePending extends Error {
  constructor() {
    super('An earlier request for the same change may still be in flight');
  }
}

type Evidence<Details> = {
  /**
   * Names the thing that is changed, such as a product in the basket. Changes with the same name
   * are made one after another.
   */
  name: string;
  /**
   * Fetches current data, and returns whether it shows that this change has been made. Rejects if
   * the data does not tell.
   */
  isMade: (details: Details) => Promise<boolean>;
};

type Change<Details, Result> = Evidence<Details> & {
  /** Passed to `isMade`, also after a restart. Stored as plain text, so without secrets. */
  details: Details;
  /** Called right before the change is sent. Rejects if it no longer fits the current data. */
  check: () => Promise<unknown>;
  /** Sends a single request, because `getBlockingTimeout` limits how long it can be in flight. */
  send: () => Promise<Result>;
};

/** Also false if the clock was set back since then. */
const isWithin = (limit: number, time: number) => Math.abs(Date.now() - time) < limit;

/**
 * True if the gateway might still make the change. A request from a window that was closed can
 * arrive until it would have timed out.
 */
const isOpen = ({ sentAt, failedAt = Date.now() }: SentChange) =>
  isWithin(getBlockingTimeout(), sentAt) && isWithin(LONGEST_DELAY, failedAt);

/** Waits for the result of an earlier request, and returns whether it made the change. */
async function waitForResult<Details>(
  change: SentChange<Details>,
  isMade: Evidence<Details>['isMade'],
) {
  const giveUpAt = Date.now() + LONGEST_WAIT;
  while (isOpen(change)) {
    if (await within(LONGEST_REFETCH, isMade(change.details)).catch(() => false)) return true;
    if (Date.now() >= giveUpAt) throw new EarlierChangePending();
    await new Promise((resolve) => setTimeout(resolve, CHECK_INTERVAL));
  }
  return within(LONGEST_WAIT, isMade(change.details));
}

/** Runs the work when no other window is making a change with the same name. */
async function takeTurns<Outcome>(name: string, work: () => Promise<Outcome>) {
  const isSameSignIn = rememberSignIn();
  async function start() {
    if (!isSameSignIn()) throw new Error('The customer has signed out');
    return work();
  }
  try {
    return await locks.run(`change ${name}`, start, { longestWait: LONGEST_WAIT });
  } catch (failure) {
    throw failure instanceof LockTaken ? new EarlierChangePending() : failure;
  }
}

/**
 * Returns the details of the previous change if fetched data shows that it was made. `known` is
 * what was in flight before this window's turn: by now, another window may have its response.
 */
async function findPreviousChange<Details>(
  known: SentChange<Details> | undefined,
  { name, isMade }: Evidence<Details>,
) {
  const isSameSignIn = rememberSignIn();
  const unknown = await readChange<Details>(name);
  const previous = unknown ?? known;
  if (!previous) return undefined;
  const wasMade = await (unknown
    ? waitForResult(unknown, isMade)
    : within(LONGEST_WAIT, isMade(previous.details)));
  if (isSameSignIn()) await forgetChange(name);
  return wasMade ? previous.details : undefined;
}

/**
 * Makes a change only once, even if a response is lost, the app restarts or a second window makes
 * the same change. For changes that the gateway would carry out twice. Resolves to undefined if
 * fetched data shows that the change was made although its response was lost.
 */
export async function makeOnce<Details, Result>(change: Change<Details, Result>) {
  const { name, details, isMade, check, send } = change;
  const isSameSignIn = rememberSignIn();
  const inFlight = await readChange<Details>(name);

  async function remember(sent?: SentChange) {
    if (isSameSignIn()) await storeChange(name, sent);
  }

  return takeTurns(name, async () => {
    const previous = await findPreviousChange(inFlight, change);
    if (previous !== undefined && hashKey([previous]) === hashKey([details])) return undefined;

    await check();
    if (!isSameSignIn()) throw new Error('The customer has signed out');
    const sent = { details, sentAt: Date.now() };
    await remember(sent);
    try {
      const result = await send();
      await remember(undefined);
      return result;
    } catch (failure) {
      const isUnknown = isSameSignIn() && isResultUnknown(failure);
      const wasMade =
        isUnknown && (await within(LONGEST_REFETCH, isMade(details)).catch(() => false));
      await remember(isUnknown && !wasMade ? { ...sent, failedAt: Date.now() } : undefined);
      if (!wasMade) throw failure;
      return undefined;
    }
  });
}

/**
 * Returns the details of a change whose response never arrived in this window, if fetched data
 * shows that it was made. Waits if it may still be in flight.
 */
export async function findLostChange<Details>(evidence: Evidence<Details>) {
  const inFlight = await readChange<Details>(evidence.name);
  return inFlight && takeTurns(evidence.name, () => findPreviousChange(inFlight, evidence));
}
