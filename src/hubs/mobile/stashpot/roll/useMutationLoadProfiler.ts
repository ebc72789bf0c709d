import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { useMemo, useRef } from 'react';

/** Measures how long a mutation takes. Only one can be measured at a time. */
export function useMutationLoadProfiler() {
  const { startTrace, endTrace, emitEvent } = useDataLayer();
  const open = useRef<{ traceId: string; startTime: number }>(undefined);

  return useMemo(
    () => ({
      startLoad(id: string) {
        const traceId = startTrace(EventAction.MUTATION_LOAD, id);
        open.current = { traceId, startTime: performance.now() };
      },
      finishLoad(id: string) {
        if (!open.current) return;
        const timeToLoadMillis = Math.round(performance.now() - open.current.startTime);
        endTrace(open.current.traceId);
        emitEvent(EventAction.MUTATION_LOAD, id, { timeToLoadMillis });
        open.current = undefined;
      },
    }),
    [startTrace, endTrace, emitEvent],
  );
}
