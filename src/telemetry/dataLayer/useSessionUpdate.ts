import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useCallback } from 'react';
import type { Fields } from './consumer';

/**
 * Returns a callback that reports changes of the session context, with `location` as their source.
 */
export function useSessionUpdate(location: string) {
  const { emitSessionContextUpdate } = useDataLayer();
  return useCallback(
    (newState: Fields) => emitSessionContextUpdate(EventAction.UPDATE_SESSION, location, newState),
    [emitSessionContextUpdate, location],
  );
}
