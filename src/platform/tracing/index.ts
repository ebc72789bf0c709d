import {
  BasicTracerProvider,
  BatchSpanProcessor,
  type SpanProcessor,
} from '@opentelemetry/sdk-trace-base';
import { noop } from 'helpers/values';
import { createExporter } from './createExporter';
import type { Tracing } from './port';

const EXPORT_DELAY = 2000;

// A native tracer returns a span's ids asynchronously, so the app always reads them that way.
const answerLater: SpanProcessor = {
  onStart: (span) => Object.assign(span, { spanContextAsync: async () => span.spanContext() }),
  onEnd: noop,
  forceFlush: async () => {},
  shutdown: async () => {},
};

let provider: BasicTracerProvider | undefined;

export const tracing: Tracing = {
  async start({ traceEndpoint }) {
    if (!traceEndpoint) return false;
    const batches = new BatchSpanProcessor(createExporter(traceEndpoint), {
      scheduledDelayMillis: EXPORT_DELAY,
    });
    provider = new BasicTracerProvider({ spanProcessors: [answerLater, batches] });
    return true;
  },

  async getTracerProvider() {
    if (!provider) throw new Error('Tracing has not been started');
    return provider;
  },
};
