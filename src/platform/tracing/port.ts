import type { TracerProvider } from '@opentelemetry/api';

/**
 * The tracing service, which connects requests and screens of the app with the operator's servers.
 */
export type Tracing = {
  /** Resolves with whether the service has started. */
  start(settings: { traceEndpoint: string }): Promise<boolean>;
  /** Rejects before the start. The ids of its spans are available through `spanContextAsync`. */
  getTracerProvider(): Promise<TracerProvider>;
};
