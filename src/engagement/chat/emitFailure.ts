import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { describeFailure } from 'helpers/describeFailure';

export type Emit = DataLayer['emitEvent'];

/** For a `catch`: reports the failure without the request that it may carry, and gives null. */
export const emitFailure =
  (emit: Emit, action: string, location: string, details?: object) => (failure: unknown) => {
    emit(action, location, { error: describeFailure(failure), ...details });
    return null;
  };
