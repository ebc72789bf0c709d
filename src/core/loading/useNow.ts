import { useEffect, useState } from 'react';

/** Returns the current time, and updates it in this interval, in milliseconds. */
export function useNow(interval: number) {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), interval);
    return () => clearInterval(timer);
  }, [interval]);
  return now;
}
