import { useEffect, useState } from 'react';

/** Provides a cooldown in milliseconds, during which the caller ignores presses. */
export function useCooldown(duration = 0) {
  const [isCoolingDown, setIsCoolingDown] = useState(false);

  useEffect(() => {
    if (!isCoolingDown) return;
    const timer = setTimeout(() => setIsCoolingDown(false), duration);
    return () => clearTimeout(timer);
  }, [isCoolingDown, duration]);

  return { isCoolingDown, startCooldown: () => setIsCoolingDown(duration > 0) };
}
