import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { createUuid } from 'helpers/createUuid';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import type { Consumer, Fields } from './consumer';

type Bus = DataLayer & { setConsumers(next: readonly Consumer[]): void };

/** Adds the session context to each report, and passes the report to each consumer in turn. */
export function createDataLayer(initialSessionContext: Fields): Bus {
  let sessionContext = initialSessionContext;
  let consumers: readonly Consumer[] = [];

  const notifyConsumers = (report: (consumer: Consumer) => void) => {
    for (const consumer of consumers) {
      try {
        report(consumer);
      } catch (failure) {
        logError('A data-layer consumer failed', describeFailure(failure));
      }
    }
  };

  return {
    setConsumers(next) {
      notifyConsumers((consumer) => consumer.terminateConsumer?.(sessionContext));
      consumers = next;
      notifyConsumers((consumer) => consumer.initialiseConsumer?.(sessionContext));
    },

    emitEvent(action, location, metaData) {
      const event = { location, action, sessionContext, metaData, timestamp: Date.now() };
      notifyConsumers((consumer) => consumer.handleEvent?.(event));
    },

    emitSessionContextUpdate(action, location, newState) {
      sessionContext = { ...sessionContext, ...newState };
      const update = { action, location, newState, sessionContext };
      notifyConsumers((consumer) => consumer.handleSessionContextUpdate?.(update));
    },

    startTrace(action, location, parentId, isActive, metaData) {
      const traceId = createUuid();
      const start = { traceId, action, location, parentId, isActive, metaData, sessionContext };
      notifyConsumers((consumer) => consumer.handleStartTrace?.(start));
      return traceId;
    },

    endTrace(traceId) {
      notifyConsumers((consumer) => consumer.handleEndTrace?.({ traceId }));
    },
  };
}
