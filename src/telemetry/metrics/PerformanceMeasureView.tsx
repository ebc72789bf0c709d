import { useLocationName } from 'core/dataLayer/useLocationName';
import { type PropsWithChildren, useEffect } from 'react';
import { useTimer } from './useTimer';

type Props = PropsWithChildren<{ id?: string; isLoading: boolean }>;

/** Measures the time from a screen's first render until it has loaded. */
export function PerformanceMeasureView({ id, isLoading, children }: Props) {
  const { startTimer, stopTimer } = useTimer();
  const locationName = useLocationName('performance-measure-view');
  const timerId = id ?? locationName;

  useEffect(() => startTimer(timerId), [startTimer, timerId]);
  useEffect(() => {
    if (!isLoading) stopTimer(timerId);
  }, [stopTimer, timerId, isLoading]);

  return children;
}
