import { useCallback, useInsertionEffect, useRef } from 'react';

/** One function for the life of the component, which calls the handler of its latest drawing. */
export function useSteadyHandler<Event, Answer>(handler: (event: Event) => Answer) {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((event: Event) => latest.current(event), []);
}
