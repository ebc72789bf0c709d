import { useLocationName } from 'core/dataLayer/useLocationName';
import { type PropsWithChildren, useEffect } from 'react';
import { useTimer } from './useTimer';

type Props = PropsWithChildren<{ id?: string; isLoading: boolean }>;

/** Times a screen from its first drawing until it has loaded. */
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
