import type { Span, SpanContext } from '@opentelemetry/api';
import { KovaRemoteConfig } from 'config/remote';
import { noop } from 'helpers/values';

/** Spans of the phone's own tracer tell their ids only later. */
type TracedSpan = Span & { spanContextAsync?(): Promise<Partial<SpanContext>> };

type OpenSpan = {
  span: TracedSpan;
  /** Later spans may have this one as their parent. */
  isActive: boolean;
  createdAt: number;
};

export const ROOT_SPAN_NAME = 'app.session';
export const ROOT_SPAN_ID = 'root';
/** Also its key among the open spans. */
export const SESSION_DURATION_SPAN_NAME = 'app.session.duration';

/** By trace id, in the order in which they were opened. */
export const openSpans = new Map<string, OpenSpan>();

export const isTracingEnabled = () => KovaRemoteConfig.FEATURE_FLAG_ENABLE_EMBRACE_TRACE;

/**
 * The newest span that may have children. The session's own comes last: it is opened anew after
 * each return to the app, later than that of the screen which is still showing.
 */
export function getActiveSpanId(): string {
  let newest = { id: openSpans.has(ROOT_SPAN_ID) ? ROOT_SPAN_ID : ROOT_SPAN_NAME, createdAt: 0 };
  for (const [id, { isActive, createdAt }] of openSpans) {
    if (isActive && id !== ROOT_SPAN_ID && createdAt > newest.createdAt) newest = { id, createdAt };
  }
  return newest.id;
}

/** The header that links a request to its span, in the form of W3C Trace Context. */
export async function getSpanDetailsBy(traceId: string): Promise<{ traceparent?: string }> {
  const context = await openSpans.get(traceId)?.span.spanContextAsync?.().catch(noop);
  return context?.traceId && context.spanId
    ? { traceparent: `00-${context.traceId}-${context.spanId}-01` }
    : {};
}
