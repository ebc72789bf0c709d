import { useCallback, useInsertionEffect, useRef } from 'react';

/** Returns a function that stays the same between renders and calls the latest handler. */
export function useStableHandler<Event, Result>(handler: (event: Event) => Result) {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((event: Event) => latest.current(event), []);
}
