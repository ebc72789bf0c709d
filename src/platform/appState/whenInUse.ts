import { appState } from 'platform/appState';

/** Calls back immediately, or when the customer returns from another app. */
export function whenInUse(callback: () => void) {
  if (appState.isActive()) return callback();
  const stopWaiting = appState.subscribe((isActive) => {
    if (!isActive) return;
    stopWaiting();
    callback();
  });
}
