import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { ReduceMotion, type SharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Returns a function that animates a value, either for `duration` milliseconds or with a spring.
 * Its promise resolves when the animation ends or is interrupted.
 */
export function useMove() {
  const isMotionReduced = useIsMotionReduced();
  const reduceMotion = isMotionReduced ? ReduceMotion.Always : ReduceMotion.Never;

  return (value: SharedValue<number>, target: number, duration?: number) =>
    new Promise<void>((resolve) => {
      const end = () => {
        'worklet';
        scheduleOnRN(resolve);
      };
      value.set(
        duration === undefined
          ? withSpring(target, { overshootClamping: true, reduceMotion }, end)
          : withTiming(target, { duration, reduceMotion }, end),
      );
    });
}
