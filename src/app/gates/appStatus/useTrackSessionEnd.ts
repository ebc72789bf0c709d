import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppDispatch, useAppSelector } from 'core/store';
import { selectAppInteractionState, setLastAppInteractionEnd } from 'core/store/appStatusSlice';
import { EventAction } from 'helpers/events';
import { useState } from 'react';

const calcSessionDuration = (start: number, end: number) => Math.round((end - start) / 1000);

/** Returns a function that reports the end of a visit and its duration in seconds. */
export function useTrackSessionEnd(location: string) {
  const dispatch = useAppDispatch();
  const { emitEvent } = useDataLayer();
  const start = useAppSelector((state) => selectAppInteractionState(state).lastAppInteractionStart);
  const [launchedAt] = useState(Date.now);

  return () => {
    const now = Date.now();
    // A customer who leaves from the login screen or a blocking screen has not started a visit yet.
    // What is stored is then the start of an earlier one, perhaps weeks ago.
    const hasStarted = start !== undefined && start >= launchedAt;
    const sessionDuration = hasStarted && calcSessionDuration(start, now);
    const details = sessionDuration ? { sessionDuration } : undefined;
    emitEvent(EventAction.APP_INTERACTION_END, location, details);
    dispatch(setLastAppInteractionEnd(now));
  };
}
