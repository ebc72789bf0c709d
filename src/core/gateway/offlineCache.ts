import type { Store } from '@reduxjs/toolkit';
import {
  type DehydratedState,
  dehydrate,
  hydrate,
  type Query,
  type QueryClient,
} from '@tanstack/react-query';
import type { RootState } from 'core/store';
import { whenUserIsRestored } from 'core/store/persistence';
import { noop } from 'helpers/values';
import { appState } from 'platform/appState';
import { device } from 'platform/device';
import { storage } from 'platform/storage';
import { secretOperations } from './secretOperations';

export const OFFLINE_CACHE_KEY = 'KOVA_OFFLINE_CACHE';

/** An old answer, shown while the new one is on its way, is better than a spinner. */
const MAX_AGE = 30 * 24 * 60 * 60 * 1000;
/** Writing takes its time, and a screen's answers come in a bunch. */
const WRITE_DELAY = 1000;

type Stored = Pick<DehydratedState, 'queries'> & { owner: string; writtenAt: number };

/** Answers serve only the sign-in that asked for them, and only the version that knew their form. */
const getOwner = ({ user }: RootState) =>
  user.isAuthenticated ? `${user.signInId} ${device.version}` : undefined;

/** Everyone with the device can read what is stored. A basket ends with its sales session. */
const neverStored = [...secretOperations, 'FetchBasket'];

const isStorable = ({ queryKey, state }: Query) =>
  state.data !== undefined && !neverStored.includes(queryKey[0]);

/**
 * Lists the last good responses, without later errors: an Axios error contains the access token.
 * They are marked as stale, so the next run refetches them however recent they are. The app may
 * have been closed before the response to a change arrived.
 */
const dehydrateResponses = (client: QueryClient): Stored['queries'] =>
  dehydrate(client, { shouldDehydrateQuery: isStorable }).queries.map(({ state, ...query }) => ({
    ...query,
    state: {
      ...state,
      status: 'success',
      error: null,
      fetchFailureReason: null,
      isInvalidated: true,
    },
  }));

export const clearStoredResponses = () => storage.removeItem(OFFLINE_CACHE_KEY);

/** Brings back the answers of the sign-in that still holds. Any others are thrown away. */
export async function restoreResponses(client: QueryClient, store: Store<RootState>) {
  try {
    const [text] = await Promise.all([
      storage.getItem(OFFLINE_CACHE_KEY),
      whenUserIsRestored(store),
    ]);
    if (!text) return;
    const { owner, writtenAt, queries }: Stored = JSON.parse(text);
    const isOurs = !!owner && owner === getOwner(store.getState());
    if (isOurs && Date.now() - writtenAt < MAX_AGE) return hydrate(client, { queries });
  } catch {
    // Whatever cannot be read is asked for again.
  }
  await clearStoredResponses().catch(noop);
}

/** Stores the answers soon after they change, while somebody is signed in. Returns how to stop. */
export function persistResponses(client: QueryClient, store: Store<RootState>) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    const owner = getOwner(store.getState());
    if (!owner) return;
    const stored: Stored = { owner, writtenAt: Date.now(), queries: dehydrateResponses(client) };
    storage.setItem(OFFLINE_CACHE_KEY, JSON.stringify(stored)).catch(noop);
  }

  const stops = [
    client.getQueryCache().subscribe(({ type }) => {
      if (type === 'updated' || type === 'removed') timer ??= setTimeout(write, WRITE_DELAY);
    }),
    // An app that is put away may never run again.
    appState.subscribe((isActive) => !isActive && timer && write()),
    () => clearTimeout(timer),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
