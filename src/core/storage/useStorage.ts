import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { storage } from 'platform/storage';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Returns the fallback if the stored value is unreadable or has a different type. The type is not
 * checked if the fallback is falsy.
 */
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
 * Reads and writes one value in key-value storage. The value is undefined until it has been read.
 * Setting it to undefined deletes it.
 *
 * If the storage cannot be read, the value is `ifUnreadable`. Set it if the fallback would be wrong
 * then: an invitation that the customer might have dismissed must not appear again.
 */
export function useStorage<T>(key: string, fallback: T, ifUnreadable = fallback) {
  const [value, setValue] = useState<T>();
  const pendingRead = useRef<symbol>(undefined);
  // An inline fallback such as [] is a new object on each render. As an effect dependency it would
  // trigger another read, so an effect event uses it instead.
  const receive = useEffectEvent((text: string | null) => setValue(parseStored(text, fallback)));
  const handleFailure = useEffectEvent(() => setValue(ifUnreadable));

  useEffect(() => {
    const read = Symbol(key);
    pendingRead.current = read;
    const isPending = () => pendingRead.current === read;
    storage.getItem(key).then(
      (text) => isPending() && receive(text),
      (failure) => {
        logError(`Could not read ${key}`, describeFailure(failure));
        if (isPending()) handleFailure();
      },
    );
    return () => {
      pendingRead.current = undefined;
    };
  }, [key]);

  const store = useCallback(
    async (next: T | undefined, persist = true) => {
      try {
        if (persist && next === undefined) await storage.removeItem(key);
        else if (persist) await storage.setItem(key, JSON.stringify(next));
        // Ignore a read that is still in flight, since it would restore the old value.
        pendingRead.current = undefined;
        setValue(next);
      } catch (failure) {
        logError(`Could not store ${key}`, describeFailure(failure));
      }
    },
    [key],
  );

  return [value, store] as const;
}
