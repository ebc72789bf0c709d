import { appState } from 'platform/appState';
import { useSyncExternalStore } from 'react';

/** Returns false while the customer is using another app. */
export const useIsActive = () => useSyncExternalStore(appState.subscribe, appState.isActive);
