import { json } from '../http';

/** Stores everything that it receives, in order, so that tests can read it. */
export function createCollector() {
  let received: unknown[] = [];
  return {
    list: () => received,
    clear: () => {
      received = [];
    },
    respond: async (request: Request) => {
      const body = await request.json();
      received.push(...[body].flat());
      return json({ received: received.length }, 202);
    },
  };
}
