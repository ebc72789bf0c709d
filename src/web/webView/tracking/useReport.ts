import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useCallback } from 'react';

export type Report = (action: string, payload: Record<string, unknown>) => void;

export const useWebViewLocation = () => useLocationName('web-view');

/** Emits events at the place where the web view stands. */
export function useReport(): Report {
  const { emitEvent } = useDataLayer();
  const location = useWebViewLocation();
  return useCallback(
    (action, payload) => emitEvent(action, location, payload),
    [emitEvent, location],
  );
}
