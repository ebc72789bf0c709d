import { isRecord } from 'helpers/values';

/** Returns whether a stored value has the type that the app expects. */
export type Check = (stored: unknown) => boolean;

export const text: Check = (stored) => typeof stored === 'string';
export const amount: Check = (stored) => typeof stored === 'number';
export const flag: Check = (stored) => typeof stored === 'boolean';

/** Also accepts null, because JSON has no undefined. */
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

/** Fields without a check can have any value. */
export const object =
  (checks: Record<string, Check>): Check =>
  (stored) =>
    isRecord(stored) && Object.entries(checks).every(([field, check]) => check(stored[field]));
