import { useLocationName } from 'core/dataLayer/useLocationName';
import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import { useIsConnected } from 'platform/network/useIsConnected';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useTimer } from './useTimer';

type Props = PropsWithChildren<{ id?: string; isLoading: boolean }>;

/**
 * Measures the time from a screen's first render until it has loaded. Starts again when a screen
 * returns that was hidden or offline before it had loaded, because it loads nothing meanwhile.
 */
export function PerformanceMeasureView({ id, isLoading, children }: Props) {
  const { startTimer, stopTimer } = useTimer();
  const locationName = useLocationName('performance-measure-view');
  const timerId = id ?? locationName;
  const isVisible = useIsVisible();
  const { isConnected } = useIsConnected();
  const canLoad = isVisible && isConnected;
  const hasLoaded = useRef(false);

  useEffect(() => {
    if (canLoad && !hasLoaded.current) startTimer(timerId);
  }, [startTimer, timerId, canLoad]);
  useEffect(() => {
    if (isLoading) return;
    hasLoaded.current = true;
    stopTimer(timerId);
  }, [stopTimer, timerId, isLoading]);

  return children;
}
