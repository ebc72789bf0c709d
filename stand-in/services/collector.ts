import { json } from '../http';

/** Keeps what it is sent, in the order of arrival, so that it can be read back. */
export function createCollector() {
  let received: unknown[] = [];
  return {
    list: () => received,
    clear: () => {
      received = [];
    },
    answer: async (request: Request) => {
      const body = await request.json();
      received.push(...[body].flat());
      return json({ received: received.length }, 202);
    },
  };
}
