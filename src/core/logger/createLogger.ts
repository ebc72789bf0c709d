import { KovaRemoteConfig } from 'config/remote';
import { noop } from 'helpers/values';
import { createLogMethods, formatEntry } from './logEntries';
import { postEntries } from './postEntries';
import { type Logger, noopLogger } from './useLogger';

/**
 * Returns a logger for code outside React. It sends each entry immediately and does not retry. The
 * remote setting that enables logging is read only once, when the logger is created.
 */
export const createLogger = (): Logger =>
  KovaRemoteConfig.QELM_LOGGING_ENABLED
    ? {
        ...createLogMethods((level, item) => postEntries([formatEntry(level, item)])),
        forceFlush: noop,
      }
    : noopLogger;
