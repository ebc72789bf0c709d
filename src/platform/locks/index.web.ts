import { createLocks } from './createLocks';
import { type Locks, LockTaken } from './port';

export { LockTaken };

const sharedLocks: Locks = {
  async run(name, work, { longestWait } = {}) {
    let hasStarted = false;
    const start = () => {
      hasStarted = true;
      return work();
    };
    const signal = longestWait === undefined ? undefined : AbortSignal.timeout(longestWait);
    try {
      return await navigator.locks.request(name, { signal }, start);
    } catch (failure) {
      throw hasStarted ? failure : new LockTaken(name);
    }
  },
};

// Over plain HTTP, browsers offer no locks. Development servers are opened that way on a phone in
// the same network.
export const locks = 'locks' in navigator ? sharedLocks : createLocks();
