import type { Logger } from 'core/logger/useLogger';
import type { Consumer } from './consumer';
import { createConsoleConsumer } from './createConsoleConsumer';
import { createQELMLoggingConsumer } from './createQELMLoggingConsumer';
import { redact } from './redact';
import type { RedactionRules } from './redactionRules';

/** Requests and their answers may carry passwords: only those who measure them may see them. */
const payloads: RedactionRules = { metaData: { requestPayload: true, responsePayload: true } };

/** In the order in which they hear each report. */
export const createConsumers = (logger: Logger, rules: RedactionRules): Consumer[] =>
  [createConsoleConsumer(), redact(createQELMLoggingConsumer(logger), rules)].map((consumer) =>
    redact(consumer, payloads),
  );
