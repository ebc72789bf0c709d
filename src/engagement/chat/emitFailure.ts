import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { describeFailure } from 'helpers/describeFailure';

export type Emit = DataLayer['emitEvent'];

/**
 * Returns a `catch` handler that reports the failure and returns null. It leaves out the failed
 * request, which may contain a token.
 */
export const emitFailure =
  (emit: Emit, action: string, location: string, details?: object) => (failure: unknown) => {
    emit(action, location, { error: describeFailure(failure), ...details });
    return null;
  };
