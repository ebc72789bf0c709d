import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppDispatch, useAppSelector } from 'core/store';
import { selectAppInteractionState, setLastAppInteractionEnd } from 'core/store/appStatusSlice';
import { EventAction } from 'helpers/events';

const calcSessionDuration = (start: number, end: number) => Math.round((end - start) / 1000);

/** Returns a function that reports the end of a visit and its duration in seconds. */
export function useTrackSessionEnd(location: string) {
  const dispatch = useAppDispatch();
  const { emitEvent } = useDataLayer();
  const start = useAppSelector((state) => selectAppInteractionState(state).lastAppInteractionStart);

  return () => {
    const now = Date.now();
    const sessionDuration = start && calcSessionDuration(start, now);
    const details = sessionDuration ? { sessionDuration } : undefined;
    emitEvent(EventAction.APP_INTERACTION_END, location, details);
    dispatch(setLastAppInteractionEnd(now));
  };
}
