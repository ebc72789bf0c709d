import { KovaRemoteConfig } from 'config/remote';
import type { Logger } from 'core/logger/useLogger';
import { EventError } from 'helpers/events';
import { writeJson } from 'helpers/writeJson';
import type { Consumer, Fields } from './consumer';

/** A field of an event's metadata that is copied to a separate field of the log entry. */
type CopiedField = { from: string; to: string; type: 'string' | 'number' };

const customFields: readonly CopiedField[] = [
  { from: 'url', to: 'url', type: 'string' },
  { from: 'mismatchTotal', to: 'sourcePointMismatchTotal', type: 'number' },
];

/** If an event has several of these fields, the last one in this list sets the duration. */
const topLevelFields: readonly CopiedField[] = [
  { from: 'duration', to: 'duration', type: 'number' },
  { from: 'sessionDuration', to: 'duration', type: 'number' },
  { from: 'timeSinceLastSession', to: 'duration', type: 'number' },
];

const copyFields = (fields: readonly CopiedField[], metaData: Fields = {}) =>
  Object.fromEntries(
    fields
      .filter(({ from, type }) => typeof metaData[from] === type)
      .map(({ from, to }) => [to, metaData[from]]),
  );

const errorEvents = new Set<string>(Object.values(EventError));

/**
 * Writes events to the remote log. Every entry contains the session context, unless a remote
 * setting limits it to entries about its changes.
 */
export function createQELMLoggingConsumer(logger: Logger): Consumer {
  let isEnabled = false;
  let sessionUpdatesOnly = false;

  return {
    // Read only here, on purpose: new values apply from the next start of the app.
    initialiseConsumer() {
      isEnabled = KovaRemoteConfig.FEATURE_FLAG_QELM_LOGGING_CONSUMER;
      sessionUpdatesOnly = KovaRemoteConfig.DATA_LAYER_SESSION_UPDATES_ONLY;
    },

    handleEvent({ action, location, metaData, sessionContext, timestamp }) {
      if (!isEnabled) return;
      const level = errorEvents.has(action) ? 'error' : 'info';
      const message = metaData?.message;
      logger[level]({
        message: typeof message === 'string' ? message : describe(action, location),
        key: action,
        ...copyFields(topLevelFields, metaData),
        custom: {
          ...(!sessionUpdatesOnly && sessionContext),
          ...copyFields(customFields, metaData),
          metaData: metaData && writeJson(metaData),
          dataLayerTimestamp: timestamp,
          eventLocation: location,
        },
      });
    },

    handleSessionContextUpdate({ action, location, newState, sessionContext }) {
      if (!isEnabled || !sessionUpdatesOnly) return;
      logger.info({
        message: describe(action, location),
        key: action,
        custom: { ...sessionContext, ...newState, eventLocation: location },
      });
    },
  };
}

const describe = (action: string, location: string) => `${action} occurred in ${location}`;
