import { remoteConfig } from 'platform/remoteConfig';
import { firebaseDefaults } from './KovaRemoteConfig';

const MINIMUM_FETCH_INTERVAL = 30_000;

/** Brings the remote settings up to date. Rejects when that fails; the old ones then hold. */
export async function fetchFirebase() {
  await remoteConfig.setSettings({ minimumFetchInterval: MINIMUM_FETCH_INTERVAL });
  await remoteConfig.setDefaults(firebaseDefaults);
  await remoteConfig.fetchAndActivate();
}
