import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { getActiveSpanId, getSpanDetailsBy, isTracingEnabled } from 'core/tracing';

export type TraceUtilities = Pick<DataLayer, 'startTrace' | 'endTrace'>;

/** Opens a span around one request while tracing is on. */
export async function traceRequest(action: string, name: string, utilities?: TraceUtilities) {
  if (!utilities || !isTracingEnabled()) return undefined;

  const traceId = utilities.startTrace(action, name, getActiveSpanId());
  const { traceparent } = await getSpanDetailsBy(traceId);
  return {
    traceparent,
    end() {
      if (isTracingEnabled()) utilities.endTrace(traceId);
    },
  };
}
