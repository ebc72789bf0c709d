/** Thrown if the lock was still taken after the longest wait. The work was not started. */
export class LockTaken extends Error {
  constructor(name: string) {
    super(`Another change is still in progress: ${name}`);
  }
}

export type Locks = {
  /**
   * Runs the work when no other work with the same name is running, in any window of the app. A
   * window that is closed releases its locks. By default, waits without a limit.
   *
   * Work must not wait for other work with the same name, because it would never start.
   */
  run<Outcome>(
    name: string,
    work: () => Promise<Outcome>,
    options?: { longestWait?: number },
  ): Promise<Outcome>;
};
