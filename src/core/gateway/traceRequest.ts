import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { getActiveSpanId, getSpanDetailsBy, isTracingEnabled } from 'core/tracing';

export type TraceUtilities = Pick<DataLayer, 'startTrace' | 'endTrace'>;

/** Starts a tracing span for one request. Returns undefined if tracing is off. */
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
