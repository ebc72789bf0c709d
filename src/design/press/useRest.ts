import { useEffect, useState } from 'react';

/** Provides a cooldown in milliseconds, during which the caller ignores presses. */
export function useRest(duration = 0) {
  const [isResting, setIsResting] = useState(false);

  useEffect(() => {
    if (!isResting) return;
    const timer = setTimeout(() => setIsResting(false), duration);
    return () => clearTimeout(timer);
  }, [isResting, duration]);

  return { isResting, rest: () => setIsResting(duration > 0) };
}
