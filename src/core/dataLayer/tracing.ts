import type { Span, SpanContext } from '@opentelemetry/api';
import { KovaRemoteConfig } from 'config/remote';
import { noop } from 'helpers/values';

/** On phones, the tracer returns the ids of a span asynchronously. */
type TracedSpan = Span & { spanContextAsync?(): Promise<Partial<SpanContext>> };

type OpenSpan = {
  span: TracedSpan;
  /** True if later spans can become children of this one. */
  isActive: boolean;
  createdAt: number;
};

export const ROOT_SPAN_NAME = 'app.session';
export const ROOT_SPAN_ID = 'root';
/** The span's name, and also its key in `openSpans`. */
export const SESSION_DURATION_SPAN_NAME = 'app.session.duration';

/**
 * The spans that have not ended yet, by trace id. The oldest comes first. Also contains the session's
 * root span, which ends at once, but remains the parent of later spans.
 */
export const openSpans = new Map<string, OpenSpan>();

export const isTracingEnabled = () => KovaRemoteConfig.FEATURE_FLAG_ENABLE_EMBRACE_TRACE;

/**
 * Returns the newest span that can have children. The session's root span is only used if there is
 * no other, because it is reopened each time the customer returns to the app, and would then be
 * newer than the span of the current screen.
 */
export function getActiveSpanId(): string {
  let newest = { id: openSpans.has(ROOT_SPAN_ID) ? ROOT_SPAN_ID : ROOT_SPAN_NAME, createdAt: 0 };
  for (const [id, { isActive, createdAt }] of openSpans) {
    if (isActive && id !== ROOT_SPAN_ID && createdAt > newest.createdAt) newest = { id, createdAt };
  }
  return newest.id;
}

/** Returns the header that links a request to its span, in W3C Trace Context format. */
export async function getSpanDetailsBy(traceId: string): Promise<{ traceparent?: string }> {
  const context = await openSpans.get(traceId)?.span.spanContextAsync?.().catch(noop);
  return context?.traceId && context.spanId
    ? { traceparent: `00-${context.traceId}-${context.spanId}-01` }
    : {};
}
