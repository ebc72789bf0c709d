import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

/** A plain message, or a message with further fields for the log service. */
export type LogItem =
  | string
  | {
      key?: string | null;
      message?: string;
      correlationId?: string;
      sessionId?: string;
      stack?: string;
      custom?: Record<string, unknown>;
      [field: string]: unknown;
    };

export type Logger = {
  info(item: LogItem): void;
  warn(item: LogItem): void;
  error(item: LogItem): void;
  forceFlush(): Promise<void> | void;
};

export const noopLogger: Logger = { info: noop, warn: noop, error: noop, forceFlush: noop };

export const LoggerContext = createContext(noopLogger);

export const useLogger = () => useContext(LoggerContext);
