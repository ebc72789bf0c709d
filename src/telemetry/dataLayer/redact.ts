import { asText } from 'helpers/writeJson';
import type { Consumer, Fields } from './consumer';
import type { RedactionRules } from './redactionRules';

/** Replaces each value that is hidden from a consumer. */
export const REDACTED = 'REDACTED';

type Report = { action: string; sessionContext: Fields; newState?: Fields; metaData?: Fields };

/** Wraps a consumer so that it does not receive the values that the rules hide. */
export function redact(consumer: Consumer, rules: RedactionRules): Consumer {
  function redactContext(context: Fields) {
    // Read for each report, because the operator can change the rules while the app is open.
    const hidden = rules.sessionContext;
    // Every report contains the whole context, so copy it only if there are rules for it.
    return hidden ? redactFields(context, (name) => hidden.includes(name)) : context;
  }

  function redactReport<R extends Report>(report: R): R {
    const { metaData: byName, action: byAction } = rules;
    return {
      ...report,
      sessionContext: redactContext(report.sessionContext),
      ...(report.newState && { newState: redactContext(report.newState) }),
      ...(report.metaData && {
        metaData: redactFields(report.metaData, (name, value) =>
          [byName?.[name], byAction?.[report.action]].some((rule) =>
            Array.isArray(rule) ? rule.some((pattern) => pattern.test(asText(value))) : rule,
          ),
        ),
      }),
    };
  }

  return {
    initialiseConsumer: (context) => consumer.initialiseConsumer?.(redactContext(context)),
    handleEvent: (event) => consumer.handleEvent?.(redactReport(event)),
    handleSessionContextUpdate: (update) =>
      consumer.handleSessionContextUpdate?.(redactReport(update)),
    handleStartTrace: (start) => consumer.handleStartTrace?.(redactReport(start)),
    handleEndTrace: (end) => consumer.handleEndTrace?.(end),
    terminateConsumer: (context) => consumer.terminateConsumer?.(redactContext(context)),
  };
}

const redactFields = (
  fields: Fields,
  isHidden: (name: string, value: unknown) => boolean | undefined,
): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, isHidden(name, value) ? REDACTED : value]),
  );
