import { isDefined } from 'helpers/values';
import type { RemoteConfig, RemoteValues, SourcedValue } from './port';

const yes = /^(1|true|t|yes|y|on)$/i;

/**
 * Converts each value to the type that the caller asks for. People edit the values by hand, so spaces
 * around them do not count.
 */
export function createReads(getValue: (key: string) => SourcedValue) {
  const getString = (key: string) => getValue(key).value.trim();
  return {
    getValue,
    getString,
    getNumber: (key) => Number(getString(key)) || 0,
    getBoolean: (key) => yes.test(getString(key)),
  } satisfies Partial<RemoteConfig>;
}

type Held = { remote: RemoteValues; default: RemoteValues };

/** Returns a function that finds a value, as text. */
export const findIn =
  (held: Held) =>
  (key: string): SourcedValue => {
    for (const source of ['remote', 'default'] as const) {
      const value = held[source][key];
      if (isDefined(value)) return { value: toText(value), source };
    }
    return { value: '', source: 'static' };
  };

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
