import { isAxiosError } from 'axios';
import { components } from 'config/copy/components';
import { hasNoResponse } from 'core/gateway/failures';
import { getBlockingTimeout } from 'core/gateway/timeouts';
import { rememberSignIn } from 'core/session/signInNumber';
import { PENDING_BASKET_ADDITIONS } from 'core/session/userStorageKeys';
import { noop } from 'helpers/values';
import { storage } from 'platform/storage';
import type { BasketChange } from './useUpdateBasket';

const texts = components.productOptionsSelection;

/** An update that was stopped before it was sent. The message is shown to the customer. */
export class UpdateNotSent extends Error {
  constructor(message: string = texts.updateBasketButton.error) {
    super(message);
  }
}

const LONGEST_WAIT = 10_000;
const POLL_INTERVAL = 1000;
const GATEWAY_TIMEOUT = 504;

type PendingAddition = { change: BasketChange; sentAt: number };

const getKey = ({ modifications }: BasketChange) =>
  modifications.map(({ reference }) => reference).join();

async function readPendingAdditions(): Promise<Record<string, PendingAddition | undefined>> {
  try {
    return JSON.parse((await storage.getItem(PENDING_BASKET_ADDITIONS)) ?? '{}');
  } catch {
    return {};
  }
}

/** False once the request has timed out, or if the clock was set back since it was sent. */
const isRecent = ({ sentAt }: PendingAddition) =>
  Math.abs(Date.now() - sentAt) < getBlockingTimeout();

type IsInBasket = (change: BasketChange) => Promise<boolean>;

async function waitForPendingAddition(change: BasketChange, isInBasket: IsInBasket) {
  const giveUpAt = Date.now() + LONGEST_WAIT;
  for (;;) {
    const pending = (await readPendingAdditions())[getKey(change)];
    if (!pending || !isRecent(pending) || (await isInBasket(pending.change))) return;
    if (Date.now() >= giveUpAt) throw new UpdateNotSent(texts.stillUpdating);
    await new Promise((resolve) => setTimeout(resolve, POLL_INTERVAL));
  }
}

/** True if the request failed without a result, so that the gateway might still add the product. */
const isResultUnknown = (failure: unknown) =>
  hasNoResponse(failure) || (isAxiosError(failure) && failure.response?.status === GATEWAY_TIMEOUT);

type Steps = {
  isInBasket: IsInBasket;
  /** Rejects if the product must not be added. */
  check: () => Promise<void>;
  send: () => Promise<void>;
};

/**
 * Adds a product to the basket only once. The gateway would accept the same product again, so each
 * addition is stored until its result is known. Until then, other windows wait before they add the
 * product, and so does this one after a restart.
 */
export async function addOnce(change: BasketChange, { isInBasket, check, send }: Steps) {
  const isSameSignIn = rememberSignIn();
  async function setPending(pending?: PendingAddition) {
    if (!isSameSignIn()) return;
    const additions = { ...(await readPendingAdditions()), [getKey(change)]: pending };
    await storage.setItem(PENDING_BASKET_ADDITIONS, JSON.stringify(additions)).catch(noop);
  }

  await waitForPendingAddition(change, isInBasket);
  // Stored before the check, so that two windows cannot both pass it.
  await setPending({ change, sentAt: Date.now() });
  try {
    await check();
    if (!isSameSignIn()) throw new UpdateNotSent();
    // Restarts the timeout, because the check may have been slow.
    await setPending({ change, sentAt: Date.now() });
    await send();
  } catch (failure) {
    if (!isResultUnknown(failure)) await setPending(undefined);
    throw failure;
  }
  await setPending(undefined);
}
