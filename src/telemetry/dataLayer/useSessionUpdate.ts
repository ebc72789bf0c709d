import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useCallback } from 'react';
import type { Fields } from './consumer';

/** Reports changes of the session context from one place. */
export function useSessionUpdate(location: string) {
  const { emitSessionContextUpdate } = useDataLayer();
  return useCallback(
    (newState: Fields) => emitSessionContextUpdate(EventAction.UPDATE_SESSION, location, newState),
    [emitSessionContextUpdate, location],
  );
}
