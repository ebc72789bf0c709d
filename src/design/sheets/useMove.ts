import { useAppSelector } from 'core/store';
import { ReduceMotion, type SharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Moves a value in the given milliseconds, or else by a spring. The promise is kept when the
 * movement has ended, also when another one cut it short.
 */
export function useMove() {
  const isStill = useAppSelector(({ appStatus }) => appStatus.isReduceMotionsEnabled);
  const reduceMotion = isStill ? ReduceMotion.Always : ReduceMotion.Never;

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
