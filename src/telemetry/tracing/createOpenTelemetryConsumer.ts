import { type Attributes, ROOT_CONTEXT, trace } from '@opentelemetry/api';
import {
  isTracingEnabled,
  openSpans,
  ROOT_SPAN_ID,
  ROOT_SPAN_NAME,
  SESSION_DURATION_SPAN_NAME,
} from 'core/dataLayer/tracing';
import type { Logger } from 'core/logger/useLogger';
import { EventAction } from 'helpers/events';
import { isDefined } from 'helpers/values';
import { writeJson } from 'helpers/writeJson';
import type { Consumer, Fields } from '../dataLayer/consumer';

/** These events have spans of their own, so they are not added to the session's span. */
const actionsWithSpans = new Set<string>([
  EventAction.LOAD,
  EventAction.WEBVIEW_LOAD,
  EventAction.MUTATION_LOAD,
  EventAction.APP_INTERACTION_START,
  EventAction.APP_INTERACTION_END,
]);

/**
 * Exports traces as spans. Also adds events to the session's span, but our tracer ignores them,
 * because that span has already ended. A vendor's tracer may accept them.
 */
export const createOpenTelemetryConsumer = (logger: Logger): Consumer => ({
  handleStartTrace({ traceId, action, location, parentId, isActive, metaData, sessionContext }) {
    if (!isTracingEnabled()) return;
    if (!openSpans.has(ROOT_SPAN_ID)) startSessionSpan();
    openSpan(traceId, location, { parentId, isActive }).setAttributes({
      action,
      ...toAttributes(sessionContext),
      ...toAttributes(metaData, (name) => (name in sessionContext ? `metaData.${name}` : name)),
    });
  },

  handleEndTrace({ traceId }) {
    if (!isTracingEnabled() || endSpan(traceId)) return;
    logger.warn({
      key: 'opentelemetry.consumer.log',
      message: 'OpenTelemetry trace ended without starting',
    });
  },

  // Updates open spans, because a span that started before a sign-in has the previous customer's
  // ids.
  handleSessionContextUpdate({ newState }) {
    if (!newState.customerTrackingId) return;
    for (const { span } of openSpans.values()) span.setAttributes(toAttributes(newState));
  },

  handleEvent({ action, metaData, sessionContext }) {
    if (!isTracingEnabled()) return;
    if (action === EventAction.APP_INTERACTION_END && !endAppSessionDurationSpan(sessionContext)) {
      logger.error('[OTel DataLayer Consumer] No root trace found on termination');
    }
    if (!actionsWithSpans.has(action)) {
      openSpans.get(ROOT_SPAN_ID)?.span.addEvent(action, toAttributes(metaData));
    }
  },
});

function startSessionSpan() {
  const session = openSpan(ROOT_SPAN_ID, ROOT_SPAN_NAME, { isActive: true });
  openSpan(SESSION_DURATION_SPAN_NAME, SESSION_DURATION_SPAN_NAME, { parentId: ROOT_SPAN_ID });
  // End the session's span at once, because only ended spans are exported and the app may be closed
  // without warning.
  session.end();
}

function endAppSessionDurationSpan(sessionContext: Fields) {
  openSpans.get(SESSION_DURATION_SPAN_NAME)?.span.setAttributes(toAttributes(sessionContext));
  return endSpan(SESSION_DURATION_SPAN_NAME);
}

type Place = { parentId?: string; isActive?: boolean };

function openSpan(id: string, name: string, { parentId = '', isActive = false }: Place) {
  endSpan(id);
  const parent = openSpans.get(parentId)?.span;
  const context = parent ? trace.setSpan(ROOT_CONTEXT, parent) : ROOT_CONTEXT;
  const span = trace.getTracer('my-orvo-app').startSpan(name, {}, context);
  openSpans.set(id, { span, isActive, createdAt: Date.now() });
  return span;
}

/** Ends a span. Returns whether the span was open. */
function endSpan(id: string) {
  openSpans.get(id)?.span.end();
  return openSpans.delete(id);
}

const isPrimitive = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean';

const toAttributes = (fields: Fields = {}, rename = (name: string) => name): Attributes =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => isDefined(value))
      .map(([name, value]) => [rename(name), isPrimitive(value) ? value : writeJson(value)]),
  );
