import { useEffect, useState } from 'react';

const TICK = 3000;

/** Returns minutes and seconds, such as "4m 59s". Whole hours are left out. */
function describeTimeUntil(expiry: string) {
  const seconds = Math.max(0, Math.floor((Date.parse(expiry) - Date.now()) / 1000));
  return `${Math.floor(seconds / 60) % 60}m ${seconds % 60}s`;
}

export function useTimeRemaining(expiry?: string | null) {
  const [remaining, setRemaining] = useState('N/A');

  useEffect(() => {
    if (!expiry) return;
    const timer = setInterval(() => setRemaining(describeTimeUntil(expiry)), TICK);
    return () => clearInterval(timer);
  }, [expiry]);

  return remaining;
}
