import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const movement = { delay: 200, duration: 300, useNativeDriver: false, isInteraction: false };

/**
 * Returns an animated fraction. It starts at the first target. When the target changes, it moves to
 * the new one after a short delay.
 */
export function useAnimatedFraction(target: number) {
  const isMotionReduced = useIsMotionReduced();
  const [shown, setShown] = useState(target);
  const reached = useRef(target);

  useEffect(() => {
    if (isMotionReduced || reached.current === target) return;
    const position = new Animated.Value(reached.current);
    position.addListener(({ value }) => {
      reached.current = value;
      setShown(value);
    });
    const following = Animated.timing(position, { ...movement, toValue: target });
    following.start();
    return following.stop;
  }, [target, isMotionReduced]);

  return isMotionReduced ? target : shown;
}
