import { createLogger } from 'core/logger/createLogger';
import { describeFailure } from 'helpers/describeFailure';

/** Returns a `catch` handler that logs the failure with this message and returns undefined. */
export const logFailure = (message: string) => (failure: unknown) =>
  void createLogger().error({ message, custom: { error: describeFailure(failure) } });
