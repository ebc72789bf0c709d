import { useAppSelector } from 'core/store';
import { getTimeElapsedCorvaneState } from './activationWindows';
import { selectCorvaneState } from './selectCorvaneState';

/**
 * Returns whether the customer has home Wi-Fi, whether their hub is ready, and their permissions.
 */
export const useCorvane = () => useAppSelector(selectCorvaneState);

/** Like `useCorvane`, with the activation state that depends on the time of this render. */
export function useTimeDependentCorvane() {
  const corvane = useCorvane();
  return { ...corvane, ...getTimeElapsedCorvaneState(corvane) };
}
