/** Returns whether a stored value has the type that the app expects. */
export type Check = (stored: unknown) => boolean;

export const text: Check = (stored) => typeof stored === 'string';
export const amount: Check = (stored) => typeof stored === 'number';
export const flag: Check = (stored) => typeof stored === 'boolean';

const isRecord = (stored: unknown): stored is Record<string, unknown> =>
  typeof stored === 'object' && stored !== null && !Array.isArray(stored);

/** Also accepts null, which JSON has in place of undefined. */
export const optional =
  (check: Check): Check =>
  (stored) =>
    stored === undefined || stored === null || check(stored);

export const listOf =
  (check: Check): Check =>
  (stored) =>
    Array.isArray(stored) && stored.every(check);

export const recordOf =
  (check: Check): Check =>
  (stored) =>
    isRecord(stored) && Object.values(stored).every(check);

/** Ignores fields that have no check. */
export const object =
  (checks: Record<string, Check>): Check =>
  (stored) =>
    isRecord(stored) && Object.entries(checks).every(([field, check]) => check(stored[field]));
