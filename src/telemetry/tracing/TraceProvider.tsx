import { trace } from '@opentelemetry/api';
import { KovaEnvironmentVariables } from 'config/settings';
import { isTracingEnabled, openSpans, ROOT_SPAN_ID } from 'core/dataLayer/tracing';
import { type Logger, useLogger } from 'core/logger/useLogger';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { appState } from 'platform/appState';
import { tracing } from 'platform/tracing';
import {
  type ComponentType,
  type PropsWithChildren,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';

const START_TIMEOUT = 5000;

/**
 * Shows the splash screen until tracing has started, so that the app's first requests are traced
 * too.
 */
export function TraceProvider({ Splash, children }: PropsWithChildren<{ Splash: ComponentType }>) {
  const logger = useLogger();
  const [isStarting, setIsStarting] = useState(isTracingEnabled);

  const start = useEffectEvent(async () => {
    if (!isStarting) return;
    const provider = await within(START_TIMEOUT, startTracing(logger)).catch(noop);
    if (provider) trace.setGlobalTracerProvider(provider);
    setIsStarting(false);
  });
  useEffect(() => void start(), []);
  useEffect(() => appState.subscribe((isActive) => isActive || interruptSpans()), []);

  return isStarting ? <Splash /> : children;
}

async function startTracing(logger: Logger) {
  const traceEndpoint = KovaEnvironmentVariables.getValue('OTEL_TRACE_EXPORTER_URL') ?? '';
  const hasStarted = await tracing.start({ traceEndpoint }).catch(() =>
    logger.error({
      key: 'app.trace-provider.init-embrace',
      message: 'Error initializing Embrace SDK',
    }),
  );
  if (!hasStarted) return undefined;

  return tracing.getTracerProvider().catch(() =>
    logger.error({
      key: 'app.trace-provider.embrace-provider',
      message: 'Error setting up Embrace Provider',
    }),
  );
}

/**
 * Ends the session when the app moves to the background, so that the next trace starts a new one.
 * The other spans stay open, so that later requests still have their screen as parent.
 */
function interruptSpans() {
  if (!isTracingEnabled()) return;
  for (const { span } of openSpans.values()) span.setAttribute('interrupted', true);
  openSpans.delete(ROOT_SPAN_ID);
}
