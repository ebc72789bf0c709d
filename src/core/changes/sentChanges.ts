import { SENT_CHANGES } from 'core/session/userStorageKeys';
import { noop } from 'helpers/values';
import { locks } from 'platform/locks';
import { storage } from 'platform/storage';

/** A change whose result is unknown: it is in flight, or its response was lost. */
export type SentChange<Details = unknown> = {
  details: Details;
  sentAt: number;
  /** Set once the request has failed without a response. */
  failedAt?: number;
};

type Changes = Record<string, SentChange | undefined>;

async function readChanges(): Promise<Changes> {
  try {
    return JSON.parse((await storage.getItem(SENT_CHANGES)) ?? '{}');
  } catch {
    return {};
  }
}

/** Returns the change if its result is unknown. */
export const readChange = async <Details = unknown>(name: string) =>
  (await readChanges())[name] as SentChange<Details> | undefined;

/** Keeps the change until its result is known, also through a restart. */
export const storeChange = (name: string, change: SentChange | undefined) =>
  locks.run(SENT_CHANGES, async () => {
    const changes = { ...(await readChanges()), [name]: change };
    await storage.setItem(SENT_CHANGES, JSON.stringify(changes)).catch(noop);
  });

/** Call this as soon as fetched data shows the result of the change. */
export const forgetChange = (name: string) => storeChange(name, undefined);
