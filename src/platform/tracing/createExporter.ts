import type { Attributes, HrTime } from '@opentelemetry/api';
import type { ReadableSpan, SpanExporter } from '@opentelemetry/sdk-trace-base';
import axios from 'axios';
import { device } from 'platform/device';

const TIMEOUT = 10_000;
const SUCCESS = 0;
const FAILED = 1;

/** Posts spans as OpenTelemetry JSON. A batch that fails is lost. */
export const createExporter = (endpoint: string): SpanExporter => ({
  export(spans, done) {
    const scopeSpans = [{ scope: spans[0]?.instrumentationScope, spans: spans.map(writeSpan) }];
    const attributes = writeAttributes({
      'service.name': 'VeDezoZaz',
      'service.version': device.version,
    });
    axios
      .post(
        endpoint,
        { resourceSpans: [{ resource: { attributes }, scopeSpans }] },
        { timeout: TIMEOUT },
      )
      .then(
        () => done({ code: SUCCESS }),
        () => done({ code: FAILED }),
      );
  },
  shutdown: async () => {},
});

const writeSpan = (span: ReadableSpan) => ({
  traceId: span.spanContext().traceId,
  spanId: span.spanContext().spanId,
  parentSpanId: span.parentSpanContext?.spanId,
  name: span.name,
  startTimeUnixNano: writeTime(span.startTime),
  endTimeUnixNano: writeTime(span.endTime),
  attributes: writeAttributes(span.attributes),
  events: span.events.map(({ name, time, attributes }) => ({
    name,
    timeUnixNano: writeTime(time),
    attributes: writeAttributes(attributes),
  })),
});

const writeTime = ([seconds, nanoseconds]: HrTime) =>
  `${seconds}${String(nanoseconds).padStart(9, '0')}`;

const writeAttributes = (attributes: Attributes = {}) =>
  Object.entries(attributes).map(([key, value]) => ({ key, value: writeValue(value) }));

function writeValue(value: unknown) {
  if (typeof value === 'boolean') return { boolValue: value };
  return typeof value === 'number' ? { doubleValue: value } : { stringValue: String(value) };
}
