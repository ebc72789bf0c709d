import { isDefined } from 'helpers/values';
import type { RemoteConfig, RemoteValues, SourcedValue } from './port';

type Held = { remote: RemoteValues; default: RemoteValues };

/** Returns each value as text. */
export function createReads(held: Held) {
  const getValue = (key: string): SourcedValue => {
    for (const source of ['remote', 'default'] as const) {
      const value = held[source][key];
      if (isDefined(value)) return { value: toText(value), source };
    }
    return { value: '', source: 'static' };
  };

  return {
    getValue,
    getString: (key) => getValue(key).value,
  } satisfies Partial<RemoteConfig>;
}

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
