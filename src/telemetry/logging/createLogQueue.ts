import { createLogMethods, formatEntry } from 'core/logger/logEntries';
import { postEntries } from 'core/logger/postEntries';
import type { Logger } from 'core/logger/useLogger';
import { DEFAULT_LOG_KEY } from 'helpers/logKeys';

type Entry = { number: number; text: string };

const QUEUE_LIMIT = 1000;

/** Returns a logger that collects entries and sends them as one batch when it is flushed. */
export function createLogQueue(): Logger {
  let queue: Entry[] = [];
  let written = 0;

  const append = (entries: readonly Entry[]) => {
    queue = removeOldest([...queue, ...entries]);
  };

  return {
    ...createLogMethods((level, { key, ...item }) => {
      const text = formatEntry(level, { key: key ?? DEFAULT_LOG_KEY, ...item });
      append([{ number: written++, text }]);
    }),

    forceFlush() {
      if (!queue.length) return;
      const batch = queue;
      queue = [];
      postEntries(batch.map(({ text }) => text)).then((isAccepted) => {
        if (!isAccepted) append(batch);
      });
    },
  };
}

/**
 * Removes the oldest entries above the limit. The queue is not always in order, because a batch
 * that could not be sent is added after newer entries. The entries' numbers show their age.
 */
function removeOldest(entries: Entry[]) {
  if (entries.length <= QUEUE_LIMIT) return entries;
  const newest = entries.map(({ number }) => number).sort((a, b) => b - a);
  const oldestKept = newest[QUEUE_LIMIT - 1] ?? 0;
  return entries.filter(({ number }) => number >= oldestKept);
}
