import { SENT_CHANGES } from 'core/session/userStorageKeys';
import { isRecord, noop } from 'helpers/values';
import { locks } from 'platform/locks';
import { storage } from 'platform/storage';

/** A change whose result is unknown: it is in flight, or its response was lost. */
export type SentChange<Sent = unknown> = {
  sent: Sent;
  /** Identifies what the customer chose, to recognise the same choice. */
  press: string;
  /** A timestamp. Until then, the operator may still make the change. */
  openUntil: number;
};

/** One day. After that, the customer needs no message about the change, which could be outdated. */
const MAX_AGE = 24 * 60 * 60 * 1000;

async function readChanges(): Promise<Record<string, unknown>> {
  try {
    const changes: unknown = JSON.parse((await storage.getItem(SENT_CHANGES)) ?? '');
    return isRecord(changes) ? changes : {};
  } catch {
    return {};
  }
}

const isSentChange = (value: unknown): value is SentChange =>
  isRecord(value) && typeof value.openUntil === 'number' && Date.now() - value.openUntil < MAX_AGE;

/** Returns the change if its result is unknown, and still matters. */
export async function readChange<Sent = unknown>(name: string) {
  const change = (await readChanges())[name];
  return isSentChange(change) ? (change as SentChange<Sent>) : undefined;
}

/** Keeps the change until its result is known, also through a restart. */
export const storeChange = (name: string, change: SentChange | undefined) =>
  locks.run(SENT_CHANGES, async () => {
    const changes = { ...(await readChanges()), [name]: change };
    await storage.setItem(SENT_CHANGES, JSON.stringify(changes)).catch(noop);
  });

export const forgetChange = (name: string) => storeChange(name, undefined);
