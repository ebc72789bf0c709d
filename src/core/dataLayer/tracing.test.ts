import { INVALID_SPAN_CONTEXT, type Span, trace } from '@opentelemetry/api';
import { getActiveSpanId, getSpanDetailsBy, openSpans } from './tracing';

const spanWith = (spanContextAsync?: () => Promise<object>) =>
  Object.assign(trace.wrapSpanContext(INVALID_SPAN_CONTEXT), { spanContextAsync });

const open = (id: string, createdAt: number, isActive = true, span: Span = spanWith()) =>
  openSpans.set(id, { span, isActive, createdAt });

const ids = async () => ({ traceId: 'a1', spanId: 'b2' });

beforeEach(() => openSpans.clear());

test('the parent of a new span is the newest active one', () => {
  expect(getActiveSpanId()).toBe('app.session');
  open('old', 1);
  open('first of two', 5);
  open('second of two', 5);
  open('inactive', 9, false);
  expect(getActiveSpanId()).toBe('first of two');
});

test.each([
  ['an open span', spanWith(ids), { traceparent: '00-a1-b2-01' }],
  ['a span without a function for its ids', spanWith(), {}],
  ['a span that lacks an id', spanWith(async () => ({ traceId: 'a1' })), {}],
  ['a tracer that fails', spanWith(() => Promise.reject(new Error('No tracer'))), {}],
])('returns the right trace header for %s', async (_, span, header) => {
  open('request', 1, false, span);
  expect(await getSpanDetailsBy('request')).toEqual(header);
});
