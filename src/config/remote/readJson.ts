import { convertErrorToString } from 'helpers/describeFailure';

/** Writes a warning to the console that names the reader, but does not quote what it has read. */
export const warnIn = (reader: string) => (failure: unknown) =>
  console.warn(`JSON.parse failed in ${reader}`, convertErrorToString(failure));

/** Matches each string, and the comma after the last item of a list or an object. */
const stringOrLastComma = /("(?:\\.|[^"\\])*")|,(?=\s*[\]}])/g;

const trimString = (_name: string, value: unknown) =>
  typeof value === 'string' ? value.trim() : value;

/**
 * Parses JSON that people edit by hand: allows a comma after the last item, and removes the spaces
 * around strings. Returns the fallback if the JSON is invalid or its value has the wrong type.
 */
export function readJson<T, Fallback = T>(
  text: string,
  isValid: (value: unknown) => value is T,
  fallback: Fallback,
  onFailure: (failure: unknown) => void,
): T | Fallback {
  try {
    const value: unknown = JSON.parse(text.replace(stringOrLastComma, '$1'), trimString);
    if (isValid(value)) return value;
    throw new TypeError('Unexpected type');
  } catch (failure) {
    onFailure(failure);
    return fallback;
  }
}

/** Returns the items of a JSON list that have the right type. */
export const readList = <T>(
  text: string,
  isItem: (item: unknown) => item is T,
  onFailure: (failure: unknown) => void,
): T[] => readJson<unknown[]>(text, Array.isArray, [], onFailure).filter(isItem);

/** True for `true`, "TRUE" and 1, but not for other texts, such as "false". */
export const isOn = (value: unknown) => /^(true|1)$/i.test(String(value));

/**
 * Returns the fields that have the same type as in the example, and drops all others. A field of the
 * wrong type thus counts as missing. A flag can also be switched on by "true" or 1.
 */
export const pickTyped = <T extends object>(record: Record<string, unknown>, example: T) =>
  Object.fromEntries(
    Object.entries(example).flatMap(([name, value]) => {
      if (typeof value === 'boolean' && isOn(record[name])) return [[name, true]];
      return hasTypeOf(record[name], value) ? [[name, record[name]]] : [];
    }),
  ) as Partial<T>;

const hasTypeOf = (value: unknown, example: unknown) =>
  typeof value === typeof example && Array.isArray(value) === Array.isArray(example);

export const isText = (value: unknown): value is string =>
  typeof value === 'string' && value !== '';

export const hasTexts = (record: Record<string, unknown>, fields: readonly string[]): boolean =>
  fields.every((field) => isText(record[field]));
