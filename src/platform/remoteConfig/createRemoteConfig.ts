import { SETTINGS_TIMEOUT } from 'helpers/timeLimits';
import { isRecord } from 'helpers/values';
import { within } from 'helpers/within';
import { createReads, findIn } from './createReads';
import type { RemoteConfig, RemoteValues } from './port';

/** Stores one string, which survives a restart. Access is synchronous. */
export type Shelf = { read(): string | null; write(text: string): void };

type Options = { shelf: Shelf; getAddress(): string | undefined };

/** Reads the settings from one JSON document, and stores the latest one for the next start. */
export function createRemoteConfig({ shelf, getAddress }: Options): RemoteConfig {
  const held = { fetchedAt: 0, remote: {}, ...takeFrom(shelf), default: {} };
  let minimumFetchInterval = 0;

  return {
    ...createReads(findIn(held)),

    async setSettings(settings) {
      minimumFetchInterval = settings.minimumFetchInterval;
    },

    async setDefaults(defaults) {
      held.default = defaults;
    },

    async fetchAndActivate() {
      const age = Date.now() - held.fetchedAt;
      // The age is negative if the clock has been set back.
      if (age >= 0 && age < minimumFetchInterval) return;

      held.remote = await within(SETTINGS_TIMEOUT, fetchValues(getAddress()));
      held.fetchedAt = Date.now();
      keepOn(shelf, { remote: held.remote, fetchedAt: held.fetchedAt });
    },
  };
}

type Kept = { remote: RemoteValues; fetchedAt: number };

function takeFrom(shelf: Shelf): Partial<Kept> {
  try {
    return JSON.parse(shelf.read() ?? '{}');
  } catch {
    return {};
  }
}

function keepOn(shelf: Shelf, kept: Kept) {
  try {
    shelf.write(JSON.stringify(kept));
  } catch {
    // If the values cannot be stored, they apply until the app is closed.
  }
}

async function fetchValues(address = ''): Promise<RemoteValues> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
  const values: unknown = await response.json();
  if (!isRecord(values)) throw new Error('Remote configuration is not a JSON object');
  return values;
}
