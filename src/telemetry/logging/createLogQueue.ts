import { KovaRemoteConfig } from 'config/remote';
import { createLogMethods, formatEntry } from 'core/logger/logEntries';
import { postEntries } from 'core/logger/postEntries';
import type { Logger } from 'core/logger/useLogger';
import { DEFAULT_LOG_KEY } from 'helpers/logKeys';

/** Entries of the same kind have the same level, key and message. */
type Entry = { number: number; kind: string; text: string };

const QUEUE_LIMIT = 1000;

/** How many entries of one kind stay in the queue after a failure. */
const REPEAT_LIMIT = 5;

/** After this many failures in a row, the batches get no smaller and the pauses no longer. */
const MAX_FAILURES = 7;

/**
 * Returns a logger that collects entries and sends them as one batch when it is flushed. The first
 * flush after a failure sends everything again. Each further failure in a row halves the part of the
 * queue that is sent, and doubles the average pause. Ignores new entries while the operator has
 * switched the log off.
 */
export function createLogQueue(): Logger {
  let queue: Entry[] = [];
  let written = 0;
  let failures = 0;
  let flushesToSkip = 0;

  const append = (entries: readonly Entry[]) => {
    queue = removeOldest([...queue, ...entries]);
  };

  return {
    ...createLogMethods((level, { key, ...item }) => {
      if (!KovaRemoteConfig.QELM_LOGGING_ENABLED) return;
      const text = formatEntry(level, { key: key ?? DEFAULT_LOG_KEY, ...item });
      append([{ number: written++, kind: `${level} ${key} ${item.message}`, text }]);
    }),

    forceFlush() {
      if (!queue.length) return;
      if (flushesToSkip) return void flushesToSkip--;
      const slowdown = 2 ** Math.max(0, failures - 1);
      // Random, so that apps that failed at the same moment do not retry at the same moment.
      flushesToSkip = Math.floor(Math.random() * slowdown);
      const batch = queue.splice(0, Math.ceil(queue.length / slowdown));
      postEntries(batch.map(({ text }) => text)).then((isAccepted) => {
        if (isAccepted) {
          failures = flushesToSkip = 0;
        } else {
          failures = Math.min(failures + 1, MAX_FAILURES);
          append(batch);
          queue = removeRepeats(queue);
        }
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

function removeRepeats(entries: Entry[]) {
  const counts = new Map<string, number>();
  return entries.filter(({ kind }) => {
    const count = (counts.get(kind) ?? 0) + 1;
    counts.set(kind, count);
    return count <= REPEAT_LIMIT;
  });
}
