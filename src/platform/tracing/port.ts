import type { TracerProvider } from '@opentelemetry/api';

/** The service that follows requests and screens from the app into the operator's servers. */
export type Tracing = {
  /** Tells whether it has started. */
  start(settings: { traceEndpoint: string }): Promise<boolean>;
  /** Fails before a start. Its spans tell their ids through `spanContextAsync`. */
  getTracerProvider(): Promise<TracerProvider>;
};
