import { useSyncExternalStore } from 'react';
import { subscribeToRemoteConfig } from './fetchFirebase';
import { KovaRemoteConfig } from './KovaRemoteConfig';

/** One setting, for a component that must be drawn again when a fetch changes it. */
export const useRemoteSetting = <Name extends keyof typeof KovaRemoteConfig>(name: Name) =>
  useSyncExternalStore(subscribeToRemoteConfig, () => KovaRemoteConfig[name]);
