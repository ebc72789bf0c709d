import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** Returns an animated number that starts at 0 and moves to each new target. */
export function useAnimatedNumber(target: number, duration: number) {
  const [position] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(position, { toValue: target, duration, useNativeDriver }).start();
  }, [position, target, duration]);

  return position;
}
