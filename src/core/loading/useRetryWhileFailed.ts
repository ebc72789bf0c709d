import { FIRST_DELAY, getNextDelay } from 'core/gateway/healQueries';
import { appState } from 'platform/appState';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Retries a failed request of the store while its screen is open: after ten seconds, and then less
 * and less often. Queries retry by themselves.
 */
export function useRetryWhileFailed(hasFailed: boolean, retry: () => unknown) {
  const [isActive, setIsActive] = useState(true);
  useEffect(() => appState.subscribe(setIsActive), []);
  const retryNow = useEffectEvent(retry);

  useEffect(() => {
    if (!hasFailed || !isActive) return;
    let timer: ReturnType<typeof setTimeout>;
    const plan = (delay: number) => {
      timer = setTimeout(() => {
        retryNow();
        plan(getNextDelay(delay));
      }, delay);
    };
    plan(FIRST_DELAY);
    return () => clearTimeout(timer);
  }, [hasFailed, isActive]);
}
