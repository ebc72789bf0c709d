import { startOfToday } from 'date-fns/startOfToday';
import { appState } from 'platform/appState';
import { useMemo, useSyncExternalStore } from 'react';

/**
 * Returns the current day. Updates it when the customer returns to the app, because a phone can keep
 * the app in memory for days.
 */
export function useToday() {
  const midnight = useSyncExternalStore(appState.subscribe, () => startOfToday().getTime());
  return useMemo(() => new Date(midnight), [midnight]);
}
