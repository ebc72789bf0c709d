import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventAction } from 'helpers/events';
import { type PropsWithChildren, useState } from 'react';
import { LoadProfilerContext } from './useProfiler';

/**
 * Reports once how long it took from the first render until the first content inside had loaded.
 */
export function LoadProfiler({ children }: PropsWithChildren) {
  const { emitEvent } = useDataLayer();
  const [profiler] = useState(() => {
    const startTime = Date.now();
    let hasReported = false;
    return {
      finishLoad(id: string) {
        if (hasReported) return;
        hasReported = true;
        emitEvent(EventAction.LOAD, id, { timeToLoadMillis: Date.now() - startTime });
      },
    };
  });
  return <LoadProfilerContext value={profiler}>{children}</LoadProfilerContext>;
}
