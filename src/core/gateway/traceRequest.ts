import { getActiveSpanId, getSpanDetailsBy, isTracingEnabled } from 'core/dataLayer/tracing';
import type { DataLayer } from 'core/dataLayer/useDataLayer';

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
