import { useDataLayer } from 'core/dataLayer/useDataLayer';
import type { RootState } from 'core/store';
import { selectAppInteractionState, setLastAppInteractionStart } from 'core/store/appStatusSlice';
import { EventAction } from 'helpers/events';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

/** Returns a callback that reports a session's start and the seconds since the last session. */
export function useTrackSessionStart(location: string) {
  const store = useStore<RootState>();
  const { emitEvent } = useDataLayer();

  return useCallback(() => {
    const now = Date.now();
    const { lastAppInteractionEnd: end } = selectAppInteractionState(store.getState());
    const timeSinceLastSession = end && Math.round((now - end) / 1000);
    const data = timeSinceLastSession ? { timeSinceLastSession } : undefined;
    emitEvent(EventAction.APP_INTERACTION_START, location, data);
    store.dispatch(setLastAppInteractionStart(now));
  }, [store, emitEvent, location]);
}
