import { useAppSelector } from 'core/store';
import { useRef } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

/** Milliseconds from the press to the action. */
const APPLAUSE = 2000;

type Stunt = {
  /** In how many of a hundred presses. */
  chance: number;
  duration: number;
};

/** Now and then a button shows off before it acts. `progress` then runs from 0 to 1, and stays. */
export function useStunt({ chance, duration }: Stunt, action: () => void) {
  const isStill = useAppSelector(({ appStatus }) => appStatus.isReduceMotionsEnabled);
  const progress = useSharedValue(0);
  const isPerforming = useRef(false);

  function press() {
    if (isPerforming.current) return;
    if (isStill || Math.random() * 100 >= chance) return action();

    isPerforming.current = true;
    progress.set(withTiming(1, { duration, easing: Easing.linear }));
    setTimeout(() => {
      isPerforming.current = false;
      action();
    }, APPLAUSE);
  }

  return { progress, press };
}
