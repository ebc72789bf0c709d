import { noop } from 'helpers/values';
import { json } from '../http';

/** Stores everything that it receives, in order, so that tests can read it. */
export function createCollector() {
  let received: unknown[] = [];
  let report: (entry: unknown) => void = noop;
  return {
    list: () => received,
    /** Also passes each new entry to this function. */
    watch: (listener: typeof report) => {
      report = listener;
    },
    clear: () => {
      received = [];
    },
    respond: async (request: Request) => {
      const entries = [await request.json()].flat();
      received.push(...entries);
      entries.forEach(report);
      return json({ received: received.length }, 202);
    },
  };
}
