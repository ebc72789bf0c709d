import type { Time } from 'design/timeSelect';
import { useState } from 'react';
import { CUSTOM, formatDuration, UNTIL_WOKEN, validateDuration } from './pauseDurations';

/**
 * Holds the pause length that the customer is choosing. Call this hook in the screen component,
 * outside the frame, because the frame unmounts its children when it shows an error, and the choice
 * would be lost.
 */
export function usePauseDuration() {
  const [option, setOption] = useState<string>(UNTIL_WOKEN);
  const [customTime, setCustomTime] = useState<Time>({ hour: 0, minute: 0 });
  const [shouldShowWheel, setIsWheelDue] = useState(false);
  const [hasSeenWheel, setHasSeenWheel] = useState(false);
  const isCustom = option === CUSTOM;

  return {
    option,
    isCustom,
    customTime,
    shouldShowWheel,
    /** The chosen length in the format that the request expects. */
    duration: validateDuration(isCustom ? formatDuration(customTime) : option),
    isCustomTimeMissing:
      isCustom && hasSeenWheel && customTime.hour === 0 && customTime.minute === 0,
    setCustomTime,
    choose(value: string) {
      setIsWheelDue(value === CUSTOM && !isCustom);
      setOption(value);
    },
    onWheelClosed() {
      setIsWheelDue(false);
      setHasSeenWheel(true);
    },
  };
}

export type PauseDuration = ReturnType<typeof usePauseDuration>;
