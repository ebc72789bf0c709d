import { useEffect, useState } from 'react';

/** A pause in milliseconds, during which whatever began it is refused. */
export function useRest(duration = 0) {
  const [isResting, setIsResting] = useState(false);

  useEffect(() => {
    if (!isResting) return;
    const timer = setTimeout(() => setIsResting(false), duration);
    return () => clearTimeout(timer);
  }, [isResting, duration]);

  return { isResting, rest: () => setIsResting(duration > 0) };
}
