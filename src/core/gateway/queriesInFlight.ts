/** Milliseconds. A query that takes longer is unlikely to get a response. */
const HUNG_AFTER = 10_000;

const sentAt = new Map<AbortController, number>();

/** Sends a query with a signal through which `abortHungQueries` can stop it. */
export async function whileInFlight<Response>(send: (signal: AbortSignal) => Promise<Response>) {
  const controller = new AbortController();
  sentAt.set(controller, Date.now());
  try {
    return await send(controller.signal);
  } finally {
    sentAt.delete(controller);
  }
}

/**
 * Call this when the customer presses "Try again". Browsers and Android send only five or six
 * requests at a time to one server, so hung requests would block the new ones.
 */
export function abortHungQueries() {
  for (const [controller, time] of sentAt) {
    if (Date.now() - time > HUNG_AFTER) controller.abort();
  }
}
