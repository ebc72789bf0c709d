import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { ACTIVATION_LONG_WAIT_THRESHOLD, ACTIVATION_WAIT_TIMEOUT } from 'core/products/timings';
import { useEffect, useReducer } from 'react';

/** Milliseconds from the start. A minute counts as soon as it has begun. */
const thresholds = [ACTIVATION_LONG_WAIT_THRESHOLD, ACTIVATION_WAIT_TIMEOUT].map(
  (minutes) => (minutes - 1) * 60_000 + 1,
);

/** The state of the activation, drawn again when the wait grows long and when it is over. */
export function useActivationClock() {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const now = Date.now();
  const corvane = useTimeDependentCorvane();
  const start = corvane.hubActivationStartTime;
  const next = thresholds.map((wait) => (start ?? -Infinity) + wait).find((time) => time > now);

  // After every drawing, so that a timer which has fired a moment early is set again.
  useEffect(() => {
    if (next === undefined) return;
    const timer = setTimeout(redraw, next - Date.now());
    return () => clearTimeout(timer);
  });

  return corvane;
}
