import { createLogger } from 'core/logger/createLogger';
import { describeFailure } from 'helpers/describeFailure';

/** For a `catch`: logs the failure under this message, and gives nothing. */
export const logFailure = (message: string) => (failure: unknown) =>
  void createLogger().error({ message, custom: { error: describeFailure(failure) } });
