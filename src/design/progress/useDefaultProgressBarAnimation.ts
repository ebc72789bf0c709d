import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { calculateRelativeDuration, getFraction } from './calculateRelativeDuration';

type Progress = {
  currentProgress: number;
  total: number;
  /** How long the animation of a full bar takes, in milliseconds. */
  durationToComplete?: number;
  /** Called when the bar has reached its new width. */
  completedCallback?: () => void;
  /** Animates the bar to its new width. Otherwise, the bar jumps. */
  animate?: boolean;
  /** If false, the bar jumps. `completedCallback` still waits for the animation's duration. */
  enabled?: boolean;
};

const easing = Easing.bezier(0.81, 0.01, 0.5, 1);

/** Returns the width for a `ProgressBar`. */
export function useDefaultProgressBarAnimation({
  currentProgress,
  total,
  durationToComplete = 900,
  completedCallback,
  animate = false,
  enabled = true,
}: Progress) {
  const [reached] = useState(() => new Animated.Value(0));
  const complete = useEffectEvent(() => completedCallback?.());
  const fraction = total && getFraction(currentProgress, total);
  const duration = calculateRelativeDuration(currentProgress, total, durationToComplete);
  const moves = animate || !enabled;

  useEffect(() => {
    if (!moves) return;
    const movement = Animated.timing(reached, {
      toValue: fraction,
      duration,
      easing,
      useNativeDriver: false,
    });
    movement.start(({ finished }) => finished && complete());
    return movement.stop;
  }, [moves, reached, fraction, duration]);

  return animate && enabled
    ? reached.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] })
    : (`${fraction * 100}%` as const);
}
