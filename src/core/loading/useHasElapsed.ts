import { startTimeLimit } from 'platform/appState/startTimeLimit';
import { useEffect, useState } from 'react';

/**
 * Returns false initially, and true once this many milliseconds have passed since the start, or since
 * the customer has returned to the app.
 */
export function useHasElapsed(milliseconds: number, hasStarted = true) {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    if (!hasStarted) return;
    return startTimeLimit(milliseconds, () => setHasElapsed(true));
  }, [milliseconds, hasStarted]);
  return hasElapsed;
}
