import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { type Locks, LockTaken } from './port';

/** Locks within this process. On phones, the app has only one. */
export function createLocks(): Locks {
  const last = new Map<string, Promise<unknown>>();

  return {
    async run(name, work, { longestWait } = {}) {
      const before = last.get(name);
      let release = noop;
      const mine = new Promise<void>((resolve) => {
        release = resolve;
      });
      // The next one waits for this one and all before it, even if this one gives up.
      const all = Promise.all([before, mine]);
      last.set(name, all);
      try {
        if (before) await (longestWait === undefined ? before : within(longestWait, before));
      } catch {
        release();
        throw new LockTaken(name);
      }
      try {
        return await work();
      } finally {
        release();
        if (last.get(name) === all) last.delete(name);
      }
    },
  };
}
