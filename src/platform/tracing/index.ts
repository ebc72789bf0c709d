import {
  BasicTracerProvider,
  BatchSpanProcessor,
  type SpanProcessor,
} from '@opentelemetry/sdk-trace-base';
import { noop } from 'helpers/values';
import { appState } from 'platform/appState';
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
    appState.subscribe(async (_, state) => {
      if (state !== 'background') return;
      // Other listeners end the session's span first.
      await null;
      // Android stops all timers in the background, and may end the app there.
      batches.forceFlush().catch(noop);
    });
    return true;
  },

  async getTracerProvider() {
    if (!provider) throw new Error('Tracing has not been started');
    return provider;
  },
};
