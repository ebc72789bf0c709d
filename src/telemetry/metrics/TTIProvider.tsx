import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { appState } from 'platform/appState';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { createTimers } from './createTimers';
import { TimerContext } from './useTimer';

/** Holds the time-to-interactive timers. Time away from the app is not time spent waiting. */
export function TTIProvider({ children }: PropsWithChildren) {
  const dataLayer = useDataLayer();
  const [timers] = useState(() => createTimers(dataLayer));
  useEffect(() => appState.subscribe((isActive) => isActive || timers.stopAll()), [timers]);
  return <TimerContext value={timers}>{children}</TimerContext>;
}
