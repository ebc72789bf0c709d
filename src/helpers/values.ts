export const isDefined = <T>(value: T): value is NonNullable<T> =>
  value !== undefined && value !== null;

/**
 * Numbers, booleans and functions are never empty. Dates, maps and sets always count as empty, even
 * if they have entries.
 */
export function isEmpty(value: unknown): boolean {
  if (!isDefined(value)) return true;
  if (typeof value === 'string' || Array.isArray(value)) return value.length === 0;
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export const isNotEmpty = <T>(value: T): value is NonNullable<T> => !isEmpty(value);

/** Returns the first value that is not empty. Expects the values as arguments or as one list. */
export function getFirstNonEmptyValue<T>(candidates: readonly T[]): NonNullable<T> | undefined;
export function getFirstNonEmptyValue<T>(...candidates: T[]): NonNullable<T> | undefined;
export function getFirstNonEmptyValue(first?: unknown, ...others: unknown[]) {
  const candidates = Array.isArray(first) ? first : [first, ...others];
  return candidates.find(isNotEmpty);
}

type WithDefined<T, Field extends keyof T> = T & { [F in Field]-?: NonNullable<T[F]> };

export const hasDefined = <T extends object, Field extends keyof T>(
  record: T,
  fields: readonly Field[],
): record is WithDefined<T, Field> => fields.every((field) => isDefined(record[field]));

/** True for `true` and "true", because some settings and flags are strings. */
export const isTrue = (value: unknown): boolean => value === true || value === 'true';

export const noop = () => {};

/**
 * Copies what JSON supports: dates become strings, and functions and undefined fields are dropped.
 */
export const deepClone = <T>(value: T): T => JSON.parse(JSON.stringify(value));

export const fillArray = <T>(
  count: number,
  map: (value: number, index: number, zeros: number[]) => T,
): T[] => new Array<number>(count).fill(0).map(map);

/** True for an object with named fields, but not for a list or null. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
