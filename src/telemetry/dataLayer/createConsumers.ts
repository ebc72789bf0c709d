import { isNetworkTrackingEnabledInDev } from 'core/gateway/networkTracking';
import type { Logger } from 'core/logger/useLogger';
import type { ConsentFlag } from 'helpers/consents';
import { createContentsquareConsumer } from '../consumers/createContentsquareConsumer';
import { createMedalliaConsumer } from '../consumers/createMedalliaConsumer';
import { createZeotapConsumer } from '../consumers/createZeotapConsumer';
import { createNetworkMetricsConsumer } from '../metrics/createNetworkMetricsConsumer';
import { createTTIMetricsConsumer } from '../metrics/createTTIMetricsConsumer';
import { createCrashlyticsConsumer } from '../tracing/createCrashlyticsConsumer';
import { createOpenTelemetryConsumer } from '../tracing/createOpenTelemetryConsumer';
import type { Consumer } from './consumer';
import { createConsoleConsumer } from './createConsoleConsumer';
import { createQELMLoggingConsumer } from './createQELMLoggingConsumer';
import { redact } from './redact';
import type { RedactionRules } from './redactionRules';

/**
 * Hides request and response bodies, because they can contain passwords. Only the network metrics
 * may read them.
 */
const payloads: RedactionRules = { metaData: { requestPayload: true, responsePayload: true } };

/** Returns all consumers, in the order in which they receive each report. */
export function createConsumers(
  logger: Logger,
  rules: RedactionRules,
  hasConsent: (flag: ConsentFlag) => boolean,
): Consumer[] {
  const services = [
    createQELMLoggingConsumer(logger),
    createMedalliaConsumer(logger, () => hasConsent('medalliaConsent')),
    createZeotapConsumer(logger, () => hasConsent('zeotapConsent')),
    createContentsquareConsumer(logger, () => hasConsent('contentsquareConsent')),
    createTTIMetricsConsumer(logger),
    createCrashlyticsConsumer(),
    createOpenTelemetryConsumer(logger),
  ].map((consumer) => redact(consumer, rules));

  return [
    ...[createConsoleConsumer(), ...services].map((consumer) => redact(consumer, payloads)),
    ...(isNetworkTrackingEnabledInDev()
      ? [redact(createNetworkMetricsConsumer(logger), rules)]
      : []),
  ];
}
