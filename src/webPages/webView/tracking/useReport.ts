import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useCallback } from 'react';

export type Report = (action: string, payload: Record<string, unknown>) => void;

export const useWebViewLocation = () => useLocationName('web-view');

/** Returns a function that emits events with the web view's location. */
export function useReport(): Report {
  const { emitEvent } = useDataLayer();
  const location = useWebViewLocation();
  return useCallback(
    (action, payload) => emitEvent(action, location, payload),
    [emitEvent, location],
  );
}
