import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { ACTIVATION_LONG_WAIT_THRESHOLD, ACTIVATION_WAIT_TIMEOUT } from 'core/products/timings';
import { useEffect, useReducer } from 'react';

/**
 * In milliseconds after the start of the activation. The elapsed time is rounded up to whole
 * minutes, so the fifth minute begins just after four minutes.
 */
const thresholds = [ACTIVATION_LONG_WAIT_THRESHOLD, ACTIVATION_WAIT_TIMEOUT].map(
  (minutes) => (minutes - 1) * 60_000 + 1,
);

/** Returns the state of the activation. Rerenders when the wait becomes long or times out. */
export function useActivationClock() {
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const now = Date.now();
  const corvane = useTimeDependentCorvane();
  const start = corvane.hubActivationStartTime;
  const next = thresholds.map((wait) => (start ?? -Infinity) + wait).find((time) => time > now);

  // Runs after every render, so that a timer which has fired slightly early is set again.
  useEffect(() => {
    if (next === undefined) return;
    const timer = setTimeout(rerender, next - Date.now());
    return () => clearTimeout(timer);
  });

  return corvane;
}
