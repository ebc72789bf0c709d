import { appState } from 'platform/appState';

/**
 * Calls back after this many milliseconds, which start again when the customer returns to the app.
 * Phones run no timers in the background, and run the overdue ones on return, before any response.
 * Returns a function that cancels the time limit.
 */
export function startTimeLimit(milliseconds: number, onEnd: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const start = () => {
    clearTimeout(timer);
    if (appState.isActive()) timer = setTimeout(end, milliseconds);
  };
  const unsubscribe = appState.subscribe(start);
  function cancel() {
    unsubscribe();
    clearTimeout(timer);
  }
  function end() {
    cancel();
    onEnd();
  }
  start();
  return cancel;
}
