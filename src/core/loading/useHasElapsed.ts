import { useEffect, useState } from 'react';

/** Returns false initially, and true once this many milliseconds have passed since the start. */
export function useHasElapsed(milliseconds: number, hasStarted = true) {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    if (!hasStarted) return;
    const timer = setTimeout(() => setHasElapsed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, hasStarted]);
  return hasElapsed;
}
