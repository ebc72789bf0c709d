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
import { secretOperations } from '../secretOperations';

export const OFFLINE_CACHE_KEY = 'KOVA_OFFLINE_CACHE';

/** 30 days. Older responses are discarded. */
const MAX_AGE = 30 * 24 * 60 * 60 * 1000;
/** A screen's responses arrive almost together. After this delay, they are stored in one go. */
const WRITE_DELAY = 5000;

/** Characters. Android can store an entry of more than two megabytes, but cannot read it back. */
const MAX_SIZE = 1_500_000;

type Stored = Pick<DehydratedState, 'queries'> & { owner: string; writtenAt: number };

/**
 * Identifies the sign-in and the app version that stored the responses. Other sign-ins must not see
 * them, and other versions might expect a different format.
 */
const getOwner = ({ user }: RootState) =>
  user.isAuthenticated ? `${user.signInId} ${device.version}` : undefined;

/**
 * Responses that are never stored: those with secrets, because anyone with access to the device
 * could read them, and the basket, because it is only valid for its sales session.
 */
export const neverStored = [...secretOperations, 'FetchBasket'];

const isStorable = ({ queryKey, state }: Query) =>
  state.data !== undefined &&
  Date.now() - state.dataUpdatedAt < MAX_AGE &&
  !neverStored.includes(queryKey[0]);

/**
 * Returns the last successful response of each query. Errors are left out, because an Axios error
 * contains the access token. All responses are marked as stale, so the next run refetches even the
 * recent ones: the app may have been closed before the response to a change arrived.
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

/** Returns the text to store. Drops the oldest responses if there is not enough room for all. */
function stringify(stored: Stored) {
  const text = JSON.stringify(stored);
  if (text.length <= MAX_SIZE) return text;

  let room = MAX_SIZE;
  const queries = [...stored.queries]
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .filter((query) => {
      const { length } = JSON.stringify(query);
      if (length > room) return false;
      room -= length;
      return true;
    });
  return JSON.stringify({ ...stored, queries });
}

export const clearStoredResponses = () => storage.removeItem(OFFLINE_CACHE_KEY);

/** Restores the stored responses if they belong to the current sign-in. Otherwise deletes them. */
export async function restoreResponses(client: QueryClient, store: Store<RootState>) {
  try {
    // The store waits until the phone's storage can be read.
    await whenUserIsRestored(store);
    const text = await storage.getItem(OFFLINE_CACHE_KEY);
    if (!text) return;
    const { owner, writtenAt, queries }: Stored = JSON.parse(text);
    const isOurs = !!owner && owner === getOwner(store.getState());
    if (isOurs && Date.now() - writtenAt < MAX_AGE) return hydrate(client, { queries });
  } catch {
    // Unreadable responses are deleted below, and fetched again.
  }
  await clearStoredResponses().catch(noop);
}

/**
 * Stores the responses shortly after they change, while a customer is signed in. Returns a function
 * that stops storing them.
 */
export function persistResponses(client: QueryClient, store: Store<RootState>) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    const owner = getOwner(store.getState());
    if (!owner) return;
    const stored: Stored = { owner, writtenAt: Date.now(), queries: dehydrateResponses(client) };
    storage.setItem(OFFLINE_CACHE_KEY, stringify(stored)).catch(noop);
  }

  const stops = [
    client.getQueryCache().subscribe((event) => {
      // The start of a request changes no response.
      const hasChanged =
        event.type === 'removed' ||
        (event.type === 'updated' && ['success', 'setState'].includes(event.action.type));
      if (hasChanged) timer ??= setTimeout(write, WRITE_DELAY);
    }),
    // Store immediately when the app goes to the background, because the operating system might
    // then end it.
    appState.subscribe((isActive) => !isActive && timer && write()),
    () => clearTimeout(timer),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
