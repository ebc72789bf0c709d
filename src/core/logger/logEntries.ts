import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { LogLevel } from 'helpers/logKeys';
import { writeJson } from 'helpers/writeJson';
import { device } from 'platform/device';
import type { Logger, LogItem } from './useLogger';

type LogFields = Exclude<LogItem, string>;

const deviceFields = {
  device: `${device.brand} ${device.model}`,
  os: device.systemVersion,
  appVersion: device.version,
};

/** Returns one entry of the remote log as JSON. */
export const formatEntry = (level: LogLevel, { custom, ...fields }: LogFields) =>
  writeJson({ level, ...fields, custom: { ...deviceFields, ...custom } });

/** Returns the three methods of a logger. An entry that cannot be written is dropped. */
export function createLogMethods(
  handle: (level: LogLevel, item: LogFields) => void,
): Omit<Logger, 'forceFlush'> {
  const log = (level: LogLevel) => (item: LogItem) => {
    try {
      handle(level, typeof item === 'string' ? { message: item } : item);
    } catch (failure) {
      logError('A log entry cannot be written', describeFailure(failure));
    }
  };
  return { info: log(LogLevel.INFO), warn: log(LogLevel.WARN), error: log(LogLevel.ERROR) };
}
