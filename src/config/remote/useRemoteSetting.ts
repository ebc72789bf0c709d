import { useSyncExternalStore } from 'react';
import { subscribeToRemoteConfig } from './fetchFirebase';
import { KovaRemoteConfig } from './KovaRemoteConfig';

/** Returns one setting, and re-renders the component when a fetch changes it. */
export const useRemoteSetting = <Name extends keyof typeof KovaRemoteConfig>(name: Name) =>
  useSyncExternalStore(subscribeToRemoteConfig, () => KovaRemoteConfig[name]);
