import { useIsFocused } from '@react-navigation/native';
import { KovaRemoteConfig } from 'config/remote';
import { getNextDelay, vary } from 'core/gateway/cache/healQueries';
import { FIRST_RETRY_DELAY } from 'helpers/timeLimits';
import { useIsActive } from 'platform/appState/useIsActive';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Retries a request while its screen is visible: after ten seconds, and then less and less often.
 * Only for a query that a screen fetches itself, such as the basket. All others retry on their own.
 * `hasFailed` is undefined while a request is pending. Returns true from a failure until a later
 * request succeeds.
 */
export function useRetryWhileFailed(hasFailed: boolean | undefined, retry: () => unknown) {
  const [isFailing, setIsFailing] = useState(false);
  if (hasFailed !== undefined && hasFailed !== isFailing) setIsFailing(hasFailed);

  const isFocused = useIsFocused();
  const isActive = useIsActive();
  const retryNow = useEffectEvent(retry);

  useEffect(() => {
    // The operator can switch off all retries.
    if (!isFailing || !isActive || !isFocused || KovaRemoteConfig.QUERY_RETRIES === 0) return;
    let timer: ReturnType<typeof setTimeout>;
    const plan = (delay: number) => {
      timer = setTimeout(() => {
        retryNow();
        plan(getNextDelay(delay));
      }, vary(delay));
    };
    plan(FIRST_RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [isFailing, isActive, isFocused]);

  return isFailing;
}
