import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { appState } from 'platform/appState';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { createTimers } from './createTimers';
import { TimerContext } from './useTimer';

/**
 * Provides the time-to-interactive timers. Stops them when the app moves to the background, because
 * that time is not loading time.
 */
export function TTIProvider({ children }: PropsWithChildren) {
  const dataLayer = useDataLayer();
  const [timers] = useState(() => createTimers(dataLayer));
  useEffect(() => appState.subscribe((isActive) => isActive || timers.stopAll()), [timers]);
  return <TimerContext value={timers}>{children}</TimerContext>;
}
