import { KovaRemoteConfig } from 'config/remote';
import { noop } from 'helpers/values';
import { byLevel, writeEntry } from './logEntries';
import { postEntries } from './postEntries';
import { type Logger, noopLogger } from './useLogger';

/**
 * For code outside the screens: each entry is posted at once and only once. Whether the remote
 * log is on is settled when the logger is made.
 */
export const createLogger = (): Logger =>
  KovaRemoteConfig.QELM_LOGGING_ENABLED
    ? {
        ...byLevel((level, item) => postEntries([writeEntry(level, item)])),
        forceFlush: noop,
      }
    : noopLogger;
