import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { storage } from 'platform/storage';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

/** What cannot be read, or is of another kind than a default that says something, does not count. */
function parseStored<T>(text: string | null, fallback: T): T {
  if (!text) return fallback;
  try {
    const value = JSON.parse(text);
    return fallback && typeof value !== typeof fallback ? fallback : value;
  } catch {
    return fallback;
  }
}

/**
 * One value of key-value storage, for one screen. It is absent until it has been read; setting it
 * to `undefined` forgets it. `ifUnreadable` is for choices that a failed read must not revert.
 */
export function useStorage<T>(key: string, fallback: T, ifUnreadable = fallback) {
  const [value, setValue] = useState<T>();
  const awaitedRead = useRef<symbol>(undefined);
  // A default such as [] is a new one at every drawing, and no reason to read again.
  const take = useEffectEvent((text: string | null) => setValue(parseStored(text, fallback)));
  const giveUp = useEffectEvent(() => setValue(ifUnreadable));

  useEffect(() => {
    const read = Symbol(key);
    awaitedRead.current = read;
    const isAwaited = () => awaitedRead.current === read;
    storage.getItem(key).then(
      (text) => isAwaited() && take(text),
      (failure) => {
        logError(`Could not read ${key}`, describeFailure(failure));
        if (isAwaited()) giveUp();
      },
    );
    return () => {
      awaitedRead.current = undefined;
    };
  }, [key]);

  const store = useCallback(
    async (next: T | undefined, persist = true) => {
      try {
        if (persist && next === undefined) await storage.removeItem(key);
        else if (persist) await storage.setItem(key, JSON.stringify(next));
        // A read that is still under way would bring the old value back.
        awaitedRead.current = undefined;
        setValue(next);
      } catch (failure) {
        logError(`Could not store ${key}`, describeFailure(failure));
      }
    },
    [key],
  );

  return [value, store] as const;
}
