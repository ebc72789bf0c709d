import { remoteConfig } from 'platform/remoteConfig';
import { firebaseDefaults } from './KovaRemoteConfig';

const MINIMUM_FETCH_INTERVAL = 30_000;

const listeners = new Set<() => void>();

/**
 * Calls the listener after each fetch, whether it succeeded or failed. Returns a function that
 * unsubscribes it.
 */
export function subscribeToRemoteConfig(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Fetches the remote settings. If this fails, rejects and keeps the old settings. */
export async function fetchFirebase() {
  try {
    await remoteConfig.setSettings({ minimumFetchInterval: MINIMUM_FETCH_INTERVAL });
    await remoteConfig.setDefaults(firebaseDefaults);
    await remoteConfig.fetchAndActivate();
  } finally {
    for (const listener of listeners) listener();
  }
}
