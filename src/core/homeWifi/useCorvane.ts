import { subscribeToRemoteConfig } from 'config/remote';
import { useAppSelector } from 'core/store';
import { useSyncExternalStore } from 'react';
import { getTimeElapsedCorvaneState } from './activationWindows';
import { isCorvaneEnabled } from './isCorvaneEnabled';
import { selectCorvaneState } from './selectCorvaneState';

/**
 * Returns whether the customer has home Wi-Fi, whether their hub is ready, and their permissions.
 * Follows the operator's switch, because the settings can arrive late at the first start of the app.
 */
export function useCorvane() {
  const isEnabled = useSyncExternalStore(subscribeToRemoteConfig, isCorvaneEnabled);
  return useAppSelector((state) => selectCorvaneState(state, isEnabled));
}

/** Like `useCorvane`, with the activation state that depends on the time of this render. */
export function useTimeDependentCorvane() {
  const corvane = useCorvane();
  return { ...corvane, ...getTimeElapsedCorvaneState(corvane) };
}
