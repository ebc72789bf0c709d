import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { useRef } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

/** The delay between the press and the action, in milliseconds. */
const APPLAUSE = 2000;

type Stunt = {
  /** The probability, in percent. */
  chance: number;
  duration: number;
};

/**
 * Plays an animation on some presses before the action runs. `progress` then runs from 0 to 1 and
 * keeps its value.
 */
export function useStunt({ chance, duration }: Stunt, action: () => void) {
  const isMotionReduced = useIsMotionReduced();
  const progress = useSharedValue(0);
  const isPerforming = useRef(false);

  function press() {
    if (isPerforming.current) return;
    if (isMotionReduced || Math.random() * 100 >= chance) return action();

    isPerforming.current = true;
    progress.set(withTiming(1, { duration, easing: Easing.linear }));
    setTimeout(() => {
      isPerforming.current = false;
      action();
    }, APPLAUSE);
  }

  return { progress, press };
}
