import { remoteConfig } from 'platform/remoteConfig';
import { firebaseDefaults } from './KovaRemoteConfig';

const MINIMUM_FETCH_INTERVAL = 30_000;

const listeners = new Set<() => void>();

/** Tells each time a fetch has ended, well or badly. Returns how to stop. */
export function subscribeToRemoteConfig(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Brings the remote settings up to date. Rejects when that fails; the old ones then hold. */
export async function fetchFirebase() {
  try {
    await remoteConfig.setSettings({ minimumFetchInterval: MINIMUM_FETCH_INTERVAL });
    await remoteConfig.setDefaults(firebaseDefaults);
    await remoteConfig.fetchAndActivate();
  } finally {
    for (const listener of listeners) listener();
  }
}
