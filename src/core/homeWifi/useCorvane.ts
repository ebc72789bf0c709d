import { useAppSelector } from 'core/store';
import { getTimeElapsedCorvaneState } from './activationWindows';
import { selectCorvaneState } from './selectCorvaneState';

/** Whether the customer has home Wi-Fi, whether their hub is ready, and what they may do with it. */
export const useCorvane = () => useAppSelector(selectCorvaneState);

/** The same, with the windows of the hub's activation as they stand at this render. */
export function useTimeDependentCorvane() {
  const corvane = useCorvane();
  return { ...corvane, ...getTimeElapsedCorvaneState(corvane) };
}
